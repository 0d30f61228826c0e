import { StyleSheet, View } from 'react-native'
import { CardControl, type PriceBlockProps } from './CardControl'
import { DefaultPriceModule } from './DefaultPriceModule'

export function PriceModuleWrapper(props: PriceBlockProps) {
  const { basePrice, discountedPrice, discountPercentage } = props.item
  return (
    <View style={styles.row}>
      <DefaultPriceModule
        basePrice={basePrice}
        discountPrice={discountedPrice}
        discountPercentage={discountPercentage}
        style={styles.prices}
      />
      <CardControl {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  prices: { flex: 1, alignSelf: 'center' },
})
