import { useQuery } from '@tanstack/react-query'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import Divider from '@/components/divider/Divider'
import { Close } from '@/components/icons/icons'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { Params } from '@/core/host/types'
import { useEventProps } from '@/core/navigation/useEventProps'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { ListingVariant } from '@/shop/product/records'
import { addOnEvents } from './addOnEvents'
import { useAddons } from './AddonProvider'
import { fetchFBT } from './data/boughtTogether'
import { ProductRail } from './rail/ProductRail'
import { RailCard } from './rail/RailCard'
import { StripFrame, useStrip } from './StripFrame'

type Props = {
  products: ListingVariant[]
  titleStyle?: StyleProp<TextStyle>
  /** The page that events name. */
  sourceView: string
  additionalEventData?: Params
  onClose?: () => void
}

function FBTProducts({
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

const HEIGHT = 212

/** Opens under a row of the listing once something of the row is in the cart. */
export function FBTStrip({ row }: { row: string }) {
  const { register } = useAddons()
  const strip = useStrip(row)
  if (!strip) return null
  return (
    <StripFrame key={strip.anchorId} row={row} strip={strip} height={HEIGHT}>
      <FBTProducts
        products={strip.products}
        sourceView="listingpage"
        onClose={() => void register.close(row)}
      />
      <Divider style={styles.divider} />
    </StripFrame>
  )
}

/** What goes with a product, at the foot of its add-on sheet. It loads anew each time the sheet opens. */
export function FBTWidget({ parentProductId }: { parentProductId: string }) {
  const { data: products = [] } = useQuery({
    queryKey: ['FBT', parentProductId],
    queryFn: () => fetchFBT(parentProductId),
  })
  if (products.length === 0) return null
  return (
    <View>
      <FBTProducts
        products={products}
        titleStyle={Typography.title6}
        sourceView="addon"
        additionalEventData={{ pageName: 'addon' }}
      />
    </View>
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
  divider: { marginHorizontal: AppConstants.pagePadding },
})
