import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Close } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { Params } from '@/core/host/types'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { ListingVariant } from '@/shop/product/records'
import { addOnEvents } from '../addOnEvents'
import { ProductRail } from '../rail/ProductRail'
import { RailCard } from '../rail/RailCard'

type Props = {
  products: ListingVariant[]
  titleStyle?: StyleProp<TextStyle>
  /** The page that events name. */
  sourceView: string
  additionalEventData?: Params
  onClose?: () => void
}

/** What customers often buy with a product. */
export function FBTProducts({
  products,
  titleStyle = styles.title,
  sourceView,
  additionalEventData,
  onClose,
}: Props) {
  const eventProps = useEventProps()
  const width = products.length === 1 ? screenWidth - 2 * AppConstants.pagePadding : screenWidth * 0.7
  return (
    <>
      <View style={styles.heading}>
        <PlainText style={titleStyle}>Frequently ordered together</PlainText>
        {onClose && (
          <Pressable accessibilityLabel="Close" role="button" hitSlop={8} onPress={onClose}>
            <Close size={20} />
          </Pressable>
        )}
      </View>
      <ProductRail
        products={products}
        contentStyle={styles.cards}
        onSeen={(product, index) =>
          addOnEvents.seenInStrip(product, index, sourceView, { ...additionalEventData, ...eventProps })
        }
        renderCard={(product, index) => (
          <RailCard
            product={product}
            pictureUrl={product.media?.thumbnail}
            width={width}
            weightStyle={styles.weight}
            onAdd={(quantity) => {
              addOnEvents.tellHost(product, index)
              addOnEvents.boughtTogetherAdded(product, quantity, sourceView, eventProps)
            }}
          />
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
    paddingHorizontal: AppConstants.pagePadding,
  },
  title: Typography.text1,
  cards: { paddingTop: 16, paddingBottom: 8 },
  weight: { color: LegacyColors.SMOKEY_GREY_LIGHT },
})
