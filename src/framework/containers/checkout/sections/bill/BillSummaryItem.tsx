/*
 * Shows one line of the bill in an accordion, with its parts inside and, where the line carries
 * one, an offer of the membership. A tap on the line flips `isOpen`, which drives both the
 * accordion and the chevron in `BillingLine`. A tap on the offer opens the sheet for the plan
 * instead. Both taps are reported through the same `itemAnalytics`.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Accordion } from '@/components/accordion/Accordion'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { AnalyticsContainerType, ImpressionType } from '@/framework/tracking/vocabulary'
import type { BillItem } from '../../models/bill'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { AddOrvantaIngress } from './AddOrvantaIngress'
import { BillingLine } from './BillingLine'

/** A line of the bill, and those that it is made of, once the customer asks for them. */
export const BillSummaryItem = withFrameworkItem(function BillSummaryItem({ item }: { item: BillItem }) {
  // Each line keeps its own state, so opening one doesn't close another.
  const [isOpen, setIsOpen] = useState(false)
  const { openSheet } = useCheckoutOperations()
  const { itemAnalytics } = useItem({
    id: '10',
    type: AnalyticsContainerType.item.widget,
    impressionType: ImpressionType.blockImpressionEvent,
  })
  const { titleKey, details, widget } = item
  const hasDetails = details.length > 0

  const toggle = () => {
    // A line without parts has nothing to open, but its tap is still reported, under 'NA' if it
    // has no title.
    if (hasDetails) setIsOpen(!isOpen)
    itemAnalytics.sendInteractionEvent({ interactionName: titleKey ?? 'NA', widget: { widgetId: '10' } })
  }
  const addOrvanta = () => {
    itemAnalytics.sendInteractionEvent({
      interactionName: 'AddOrvanta',
      widget: { widgetId: '10', widgetName: 'billsummary' },
    })
    // The offer stands beside the line's `Pressable`, not inside it, so a tap on it doesn't also
    // call `toggle`.
    openSheet('orvantaPlan', {})
  }

  return (
    <View testID="billLine" style={styles.line}>
      <Accordion
        isOpen={isOpen}
        header={
          <>
            <Pressable aria-expanded={hasDetails ? isOpen : undefined} onPress={toggle}>
              <BillingLine {...item} isOpen={isOpen} />
            </Pressable>
            {widget?.type === 'ORVANTA' && <AddOrvantaIngress widget={widget} onPress={addOrvanta} />}
          </>
        }
      >
        {hasDetails && (
          <View style={styles.details}>
            <DashedLine dash={4} gap={4} style={styles.dots} />
            {details.map((detail, index) => (
              <BillingLine key={index} {...detail} code={detail.message} isDetail />
            ))}
          </View>
        )}
      </Accordion>
    </View>
  )
})

/**
 * The -12 of `dots` cancels the left padding of `details`, so the dashed line starts at the outer
 * edge while the parts stay indented.
 */
const styles = StyleSheet.create({
  line: { marginBottom: 16 },
  details: { gap: 8, paddingTop: 12, paddingLeft: 12 },
  dots: { marginLeft: -12 },
})
