import { Pressable, StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import {
  AnalyticsContainerType,
  type ImpressionType,
  ProductInteractionType,
} from '@/framework/tracking/vocabulary'

type Props = { id: string; policy: ImpressionType; isInRail?: boolean }

/** A product card that says when it counts as seen. */
export const TrackedCard = withFrameworkItem(({ id, policy, isInRail }: Props) => {
  const { itemAnalytics } = useItem({
    id,
    type: AnalyticsContainerType.item.product,
    impressionType: policy,
    baseContextValues: { product: { productId: id, price: 0 } },
  })
  const open = () =>
    itemAnalytics.sendInteractionEvent({
      interactionName: 'Open',
      product: { productInteractionType: ProductInteractionType.ProductClick },
    })

  return (
    <Pressable testID={id} onPress={open} style={[styles.card, isInRail && styles.inRail]}>
      <Text variant="title6">{id}</Text>
      <Text variant="text1" color="$grey9">
        {policy}
      </Text>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  card: {
    height: 100,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    justifyContent: 'space-between',
    borderRadius: 12,
    backgroundColor: color.white,
  },
  inRail: { width: 150, marginHorizontal: 0, marginRight: 12 },
})
