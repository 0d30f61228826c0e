import { Pressable, StyleSheet, View } from 'react-native'
import { ChevronUp } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { ListingVariant } from '@/shop/product/records'
import { ThumbnailCards } from './ThumbnailCards'

type Props = {
  title: string
  isFolded: boolean
  products: ListingVariant[]
  height: number
  onPress: () => void
}

export const AddonHeader = ({ title, isFolded, products, height, onPress }: Props) => (
  <Pressable
    testID="addon-container-header"
    role="button"
    aria-expanded={!isFolded}
    onPress={onPress}
    style={[styles.row, { height }]}
  >
    <View>
      <Text variant="title8" style={styles.title}>
        {title}
      </Text>
      {isFolded && (
        <Text variant="text2" style={styles.hint} testID="addon-container-header-subtext">
          Explore Handpicked Options for you
        </Text>
      )}
    </View>
    {isFolded ? <ThumbnailCards products={products.slice(0, 3)} /> : <ChevronUp size={20} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  title: { color: color.smokeyGreyDark },
  hint: { color: color.grey1 },
})
