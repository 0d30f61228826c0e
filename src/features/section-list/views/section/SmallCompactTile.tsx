import { useState } from 'react'
import { View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { useEventProps } from '@/core/navigation/useEventProps'
import { screenWidth } from '@/core/utils/screen'
import { ButtonSize, ButtonType } from '@/features/product-cards/atc/ATCButton'
import { CardControl } from '@/features/product-cards/price/CardControl'
import { useCardOperations } from '@/features/product-cards/tiles/useCardOperations'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
import { openProduct } from '@/shop/navigation/openProduct'
import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { availabilityOf, isSoldOut } from '@/shop/product/stock'
import { productEvents } from '../../analytics/productEvents'
import type { VLPSection, VLPVariant } from '../../data/records'
import { useListing } from '../../state/ListingContext'
import { ShadowContainer } from '../ShadowContainer'
import { BoxToast } from './BoxToast'
import { TileWords } from './TileWords'

type Props = { variant: VLPVariant; index: number; section: VLPSection }

/** A product that was bought before, or is sold out, in little room. */
export function SmallCompactTile({ variant, index, section }: Props) {
  const { variantId = '', deliveryType, media, cutCategorization } = variant
  const listing = useListing()
  const eventProps = useEventProps()
  const isOut = isSoldOut(deliveryType)
  const Frame = isOut ? GrayScale : View
  const [toast, setToast] = useState({ variantId, count: 0 })
  // A list reuses its tiles: the next product was not asked for.
  if (toast.variantId !== variantId) setToast({ variantId, count: 0 })

  useOnSeen(() => productEvents.tileSeen(variant, index, section, listing, eventProps))
  const operations = useCardOperations(variant, {
    row: variantId,
    notifyMe: {
      onAsked: () =>
        setToast((shown) => (shown.variantId === variantId ? { variantId, count: shown.count + 1 } : shown)),
    },
    onAdded: (quantity) => productEvents.addedOnTile(variant, quantity, index, listing, eventProps),
  })

  return (
    <ShadowContainer customShadowOpacity={0.1}>
      <AnimatedPressable
        testID="smallcompacttile"
        style={[styles.tile, { minHeight: isOut ? HEIGHT - 24 : HEIGHT }]}
        onPress={() => openProduct(variantId, { isRNPDPEnabled: listing.isRNPDPEnabled })}
      >
        <View>
          <Frame>
            <ProductPicture url={media?.prImage} contentFit="cover" style={styles.picture} />
            {isOut && !!cutCategorization && (
              <View style={styles.cut}>
                <Text variant="title11" color="$white" numberOfLines={1}>
                  {cutCategorization}
                </Text>
              </View>
            )}
          </Frame>
          {/* A tap beside its signs is not meant for the tile. */}
          <AnimatedPressable pressedScale={1} style={styles.control}>
            <CardControl
              item={variant}
              {...operations}
              size={ButtonSize.COMPACT}
              type={isOut ? ButtonType.NOTIFY : ButtonType.ADD}
              hasHint={false}
            />
          </AnimatedPressable>
        </View>
        <TileWords variant={variant} isOut={isOut} />
        {!isOut && <AvailabilityModule {...availabilityOf(variant)} />}
        {toast.count > 0 && <BoxToast key={toast.count} message={operations.notifiedText} />}
      </AnimatedPressable>
    </ShadowContainer>
  )
}

const PICTURE_HEIGHT = (screenWidth * 89) / 360
const HEIGHT = PICTURE_HEIGHT + 140

const styles = tokenStyles({
  tile: {
    width: (screenWidth * 124) / 360,
    padding: 8,
    borderRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: PICTURE_HEIGHT - 10, marginBottom: 10, borderRadius: '$6' },
  cut: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 4,
    alignItems: 'center',
    borderTopLeftRadius: '$6',
    borderTopRightRadius: '$6',
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  control: { position: 'absolute', right: -2, bottom: 0 },
})
