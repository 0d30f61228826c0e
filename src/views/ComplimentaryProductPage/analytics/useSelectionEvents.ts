import { useEffect, useEffectEvent } from 'react'
import { EventName, sendEvent } from '@/framework/click-stream/clickStream'
import type { Selection } from '../data/records'
import { useGiftLaunch } from '../state/GiftLaunch'
import { clicked, selectionPageName, sendGiftEvent } from './giftEvents'

/** Tells of the page, and of each gift that comes into view. Without offers there is nothing to tell. */
export function useSelectionEvents(
  selection: Selection | undefined,
  position: number,
  previousPageSource: string | undefined,
) {
  const launch = useGiftLaunch()

  function send(fields: object) {
    if (!selection) return
    const product = selection.benefits?.products?.[position]
    sendGiftEvent(
      launch,
      { theme: selection.theme, product, influencername: product?.chefsName },
      {
        pageName: selectionPageName,
        secondaryIndex: position,
        source: previousPageSource,
        sourceInfo: 'NA',
        sourceType: 'homepage',
        ...fields,
      },
    )
  }
  const tell = useEffectEvent((eventType: string) => send({ eventType }))

  useEffect(() => {
    sendEvent({
      eventName: EventName.CLICK_STREAM,
      payload: { pageName: selectionPageName, pageInfo: '', itemQuantity: 1 },
    })
    tell('PAGE_VIEWED')
  }, [selection])
  useEffect(() => tell('WIDGET_VIEWED'), [selection, position])

  return {
    onChoose: () => send({ ...clicked, clickName: selection?.theme?.cta, clickType: 'button' }),
    onClose: () =>
      send({
        ...clicked,
        clickName: 'giftselectionpageclose',
        clickType: 'button',
        clickDestination: 'homepage',
      }),
  }
}
