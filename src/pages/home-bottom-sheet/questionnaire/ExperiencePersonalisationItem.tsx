/*
 * Fills the sheet with the bundled reward animation, played once, and sends one impression under
 * the name 'Personalize' when it appears. It has no button and no callback, so whoever shows it
 * must also take it away.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { AnalyticsContainerType, ImpressionType, ViewType } from '@/framework/tracking/vocabulary'
import reward from '@assets/animations/reward.json'

/** Shows that the shop is being arranged by the customer's answers. */
export const ExperiencePersonalisationItem = withFrameworkItem(function ExperiencePersonalisationItem() {
  const {
    itemAnalytics: { customEvent },
  } = useItem({
    id: 'NA',
    type: AnalyticsContainerType.item.widget,
    impressionType: ImpressionType.blockImpressionEvent,
  })

  // The impression type and widget follow the spreads, so they win over the values in the base
  // data.
  useEffect(() => {
    customEvent.sendCustomImpressionEvent(({ eventData, baseImpressionEventData }) => ({
      ...baseImpressionEventData,
      ...eventData,
      impressionType: ViewType.View,
      widget: { widgetName: 'Personalize', widgetTitle: 'Personalize' },
    }))
  }, [customEvent])

  return <Lottie source={reward} loop={false} fit="cover" style={StyleSheet.absoluteFill} />
})
