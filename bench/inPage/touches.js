// How soon a page follows a tap and a keystroke.
{
  const isAddFace = (element) => Boolean(element?.closest('[aria-label="Add"]'))

  /** The count in a button, once it stands still in the middle. */
  const isCounted = (card) => {
    const button = card.querySelector('[data-testid="addToCart"]')
    const frame = button.getBoundingClientRect()
    const count = [...button.querySelectorAll('*')].find(
      ({ children, textContent }) => children.length === 0 && /^\d+$/.test(textContent),
    )
    const own = count?.getBoundingClientRect()
    return own && Math.abs(own.top + own.bottom - frame.top - frame.bottom) < 3
  }

  /** From the next tap until something else than "Add" lies under the finger, and until the count stands there. */
  const timeTap = async (card) => {
    const tap = await new Promise((resolve) =>
      addEventListener('pointerdown', resolve, { capture: true, once: true }),
    )
    let change
    for (;;) {
      const now = (await window.bench.afterFrame()) - tap.timeStamp
      if (!isAddFace(document.elementFromPoint(tap.clientX, tap.clientY))) change ??= now
      if (change && isCounted(card)) return { change, count: now }
    }
  }

  const timeKeystroke = async () => {
    const key = await new Promise((resolve) =>
      addEventListener('keydown', resolve, { capture: true, once: true }),
    )
    return (await window.bench.afterFrame()) - key.timeStamp
  }

  /** Returns once the page waits for the touch, which must not come before. */
  const watch = (name, element) => {
    window.bench.watched = window.bench[name](element)
  }

  window.bench = { ...window.bench, timeTap, timeKeystroke, watch }
}
