/*
 * Shows the bill as a list of lines with the total below, and gives tracking the amounts behind
 * it. The section's value supplies both: each line goes to a `BillSummaryItem`, while
 * `getBillingDetails` picks the few lines that are reported by name. A bill without lines shows
 * nothing, not even a total.
 */
import { StyleSheet, View } from 'react-native'
import Divider from '@/components/divider/Divider'
import SectionTitle from '@/components/section-title/SectionTitle'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType } from '@/framework/tracking/vocabulary'
import { asNumber, inRupees } from '@/shop/price/rupees'
import type { BillItem } from '../../models/bill'
import type { SectionProps } from '../../models/sections'
import { BillSummaryItem } from './BillSummaryItem'

/** What the order costs, line by line. */
export const BillSummaryContainer = withFrameworkContainer(function BillSummaryContainer({
  section: { title, value },
}: SectionProps<'billSummary'>) {
  const { billSummaryItem: lines = [], billAmount } = value ?? {}
  // Must stay above the early return, since React needs the same hooks on every render. It
  // therefore also runs for a bill without lines, with no line amounts in its details.
  useContainer({
    id: '10',
    type: AnalyticsContainerType.container.widget,
    baseContextValues: {
      widget: { widgetId: '10', widgetName: 'Billsummary' },
      billDetails: { ...getBillingDetails(lines), amount: asNumber(billAmount?.value) },
    },
  })
  if (lines.length === 0) return null

  return (
    <View testID="billSummary" style={styles.section}>
      {!!title && <SectionTitle title={title} orientation="left" size="large" marginBottom="$3" />}
      {lines.map((line, index) => (
        <BillSummaryItem key={line.titleKey ?? index} item={line} />
      ))}
      {billAmount && (
        <>
          <Divider />
          <View style={styles.total}>
            <Text variant="title8">{billAmount.titleKey}</Text>
            <Text variant="title8" testID="billTotal">
              {inRupees(billAmount.value)}
            </Text>
          </View>
        </>
      )}
    </View>
  )
})

/**
 * Keys must match a line's `titleKey` to the letter, capitals and spaces included. Lines with
 * other titles are left out of `billDetails`.
 */
const reportedLines: Record<string, string | undefined> = {
  Savings: 'saving',
  'Handling Fee': 'handlingFee',
  'Delivery Fee': 'deliveryFee',
}

const getBillingDetails = (lines: BillItem[]) =>
  Object.fromEntries(
    lines.flatMap(({ titleKey = '', value }) => {
      // A 'Savings' line of 50 and an unlisted line of 20 give just `saving`, made from 50. An
      // empty value is passed on as 0, and if a title comes twice the later line wins.
      const field = reportedLines[titleKey]
      return field ? [[field, asNumber(value || 0)]] : []
    }),
  )

const styles = StyleSheet.create({
  section: { marginTop: 12, padding: 16, backgroundColor: color.white },
  total: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
})
