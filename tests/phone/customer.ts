/*
 * Acts for a customer on the simulated phone: it finds views by what they show, swipes, presses
 * and types, with touches going through the phone's finger. `press` joins most of the parts: it
 * swipes until the thing turns up, brings it into reach, checks that a touch would really land on
 * it, and taps. Nearly every move ends in `wait`, which lets time pass on the phone and then holds
 * the page against the rules, so a broken rule fails the test at the move that caused it.
 */
import assert from 'node:assert/strict'
import { pages } from '../../preview/pages'
import { screen } from './engine/engine'
import type { Phone } from './phone'
import { lookOver } from './rules'
import { roomOf } from './views/scrolling'
import {
  centreOf,
  isButton,
  isInput,
  isScroller,
  isText,
  isWithin,
  lineOf,
  type View,
  wordsOf,
} from './views/view'

/** A text or an accessibility label; with "#" before it, a testID. */
export type Sight = string | RegExp

const OPENING_TIME = 2500
const ANSWERING_TIME = 1200
const SWIPE = 500
const MOST_SWIPES = 40

/**
 * A string has to match a whole name, a pattern any part of one. "#cart" therefore finds the
 * testID "cart", and "Add" does not find "Add one".
 */
function shows(view: View, sight: Sight) {
  const { testID, accessibilityLabel } = view.props
  const names = [testID && `#${testID}`, accessibilityLabel, isText(view) && wordsOf(view)]
  return names.some((name) => name && (typeof sight === 'string' ? name === sight : sight.test(name)))
}

/** Somebody who has only eyes and a finger. After each move the page is held against the rules. */
export function customerAt(phone: Phone) {
  const { finger } = phone
  // Counts on across all calls of `type`, so each change reaches the field with a higher number
  // than the one before.
  let keystrokes = 0

  const all = (sight: Sight) => phone.views().filter((view) => shows(view, sight))
  // False when something else lies over the centre of the view or the centre is out of reach, even
  // though the view exists.
  const isTouchable = (view: View) => isWithin(finger.targetAt(centreOf(view)), view)

  async function wait(duration: number) {
    await phone.wait(duration)
    lookOver(phone)
  }

  // Never returns, so it can stand after `??` where a view is needed. The texts of the page go
  // into the message, cut at 500 characters.
  function missing(what: string): never {
    const texts = phone.views().filter(isText).map(wordsOf)
    assert.fail(`${phone.page()}: ${what}. The page says: ${texts.join(' | ').slice(0, 500)}`)
  }

  /** What a swipe up the middle of the screen moves. */
  const list = () =>
    lineOf(finger.targetAt({ x: screen.width / 2, y: screen.height * 0.6 })).find(
      (view) => isScroller(view) && roomOf(view).y > 0,
    ) ??
    phone
      .views()
      .findLast((view) => isScroller(view) && roomOf(view).y > 0 && view.frame.width > screen.width / 2)

  /** Says whether the page has moved. */
  async function swipe(distance = SWIPE) {
    const scroller = list()
    const before = scroller?.scrolled.y
    if (scroller) await finger.scroll(scroller, { y: distance })
    await wait(400)
    return scroller?.scrolled.y !== before
  }

  // Ends when the thing is there, when a swipe no longer moves the page, or after 40 swipes, which
  // bounds a list that keeps growing. It does not say which, so the caller has to look again.
  async function swipeUntil(isThere: () => boolean) {
    for (let swipes = 0; swipes < MOST_SWIPES && !isThere(); swipes++) if (!(await swipe())) return
  }

  async function bringIntoReach(view: View) {
    for (const scroller of lineOf(view).filter(isScroller)) {
      if (isTouchable(view)) return
      // Moves the centre of the view onto that of the scroller: from 900 to 400 is a scroll by
      // 500. Both are read anew for each scroller, since the one before may have moved them.
      const [from, to] = [centreOf(view), centreOf(scroller)]
      await finger.scroll(scroller, { x: from.x - to.x, y: from.y - to.y })
      // Waits on the phone itself, so the rules are not applied halfway through a move.
      await phone.wait(400)
    }
  }

  async function open(page: string, props?: object) {
    phone.screens.open(page, props)
    await wait(OPENING_TIME)
  }

  return {
    open,
    wait,
    swipe,
    list,
    // The condition is never met, so only a page that stands still or the limit on swipes ends it.
    swipeToTheEnd: () => swipeUntil(() => false),
    sees: (sight: Sight) => all(sight).length > 0,
    find: (sight: Sight) => all(sight)[0] ?? missing(`${sight} is not there`),

    /** Opens the page that has this title in the launcher. */
    async visit(title: string) {
      const entry = Object.values(pages)
        .flat()
        .find((one) => one.title === title)
      assert.ok(entry, `The launcher has no page "${title}".`)
      await open(entry.page, entry.props)
    },

    async press(sight: Sight, duration = ANSWERING_TIME) {
      // A function, because swiping can bring up new views. A text inside a button stands for that
      // button; a text outside any button is pressed itself.
      const buttons = () => all(sight).map((view) => lineOf(view).find(isButton) ?? view)
      await swipeUntil(() => buttons().length > 0)
      // Of several matches, one that can be touched right away goes first, for instance when a
      // covered page has the same button.
      const button = buttons().find(isTouchable) ?? buttons()[0] ?? missing(`${sight} is not there`)
      await bringIntoReach(button)
      // A covered button fails here, and the message names what would have taken the touch.
      if (!isTouchable(button)) {
        const target = finger.targetAt(centreOf(button))
        missing(`a touch on ${phone.describe(button)} goes to ${target ? phone.describe(target) : 'nothing'}`)
      }
      await finger.tap(centreOf(button))
      await wait(duration)
    },

    async type(text: string) {
      // Takes the last field among the views, whichever has the focus, and gives it the whole text
      // as one change, replacing what it held.
      const field = phone.views().findLast(isInput) ?? missing('there is no field to type in')
      phone.emit(field, 'Focus')
      phone.emit(field, 'Change', { text, eventCount: ++keystrokes })
      await wait(ANSWERING_TIME)
    },
  }
}

export type Customer = ReturnType<typeof customerAt>
