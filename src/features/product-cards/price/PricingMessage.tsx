import { StyleSheet, View } from 'react-native'
import { CardControl, type PriceBlockProps } from './CardControl'
import { ComparedPrices } from './ComparedPrices'
import { MessagePrice } from './MessagePrice'
import { PriceModuleWrapper } from './PriceModuleWrapper'

/** The price in words and colours that the service chose, or the usual block when it named no price. */
export function PricingMessage(props: PriceBlockProps) {
  const message = props.item.pricingMessagingData
  if (!message?.price) return <PriceModuleWrapper {...props} />
  return (
    <View style={styles.row}>
      <View style={styles.prices}>
        {message.comparisonEnabled ? <ComparedPrices {...message} /> : <MessagePrice {...message} />}
      </View>
      <CardControl {...props} fromPricingMessage />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 12 },
  prices: { flex: 1 },
})
