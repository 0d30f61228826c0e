import { StyleSheet, View } from 'react-native'
import { useState } from 'react'
import { ChevronRight } from '@/components/icons/icons'
import GrayScale from '@/components/media/GrayScale'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { screenWidth } from '@/core/utils/screen'
import { PicturePages } from '@/features/product-cards/tiles/PicturePages'
import { useOnSeen } from '@/framework/tracking/viewability/useOnSeen'
import { openCuts } from '@/shop/navigation/openCuts'
import { picturesInOrder } from '@/shop/product/picturesInOrder'
import { ProductPicture } from '@/shop/product/ProductPicture'
import type { RMDetails } from '@/shop/product/records'
import { isSoldOut } from '@/shop/product/stock'
import { listEvents } from '../../analytics/listEvents'
import type { Listed } from '../../analytics/pageEvents'
import type { ProductEntry, RMEntry } from '../../data/entries'
import { isFirstPress } from '../../state/isFirstPress'
import { ProductWords } from './ProductWords'

type Props = { entry: RMEntry<ProductEntry>; listed: Listed; isDynamicPricingEnabled: boolean }

/** The card of a raw material. It leads to the cuts that there are of it. */
export function Product({ entry, listed, isDynamicPricingEnabled }: Props) {
  const { rmDetails = {} } = entry.item
  const isOut = isSoldOut(rmDetails.deliveryType)
  const tag = rmDetails.primaryTag?.imageUrl
  const [shown, setShown] = useState({ key: entry.key, page: 0 })
  // A list reuses its cells: another product starts at its first picture.
  if (shown.key !== entry.key) setShown({ key: entry.key, page: 0 })
  useOnSeen(() => listEvents.productSeen(entry, listed))

  function open() {
    if (!isFirstPress()) return
    listEvents.productPressed(entry, shown.page, isOut, listed)
    openCuts(rmDetails, {
      name: rmDetails.merchandiseName || listed.categoryName,
      eventProps: {
        source: 'storelistingpage',
        sourceInfo: rmDetails.productId,
        sourceType: 'Rmlisting',
        archeType: rmDetails.archetype,
        cuts_available: rmDetails.availableVariations?.options,
      },
      params: { pageType: 'vlpv2', vlpVersion: entry.item.version || 'v1', journey: listed.journey },
    })
  }

  function showPage(page: number) {
    setShown({ key: entry.key, page })
    listEvents.picturesSwiped(entry, page, listed)
  }

  return (
    <AnimatedPressable testID="rmCard" role="button" style={styles.card} onPress={open}>
      <Pictures {...rmDetails} isOut={isOut} hasHint={entry.index === 0} onSwipe={showPage} />
      <View style={styles.body}>
        <ProductWords {...rmDetails} isDynamicPricingEnabled={isDynamicPricingEnabled} />
        <CutsButton {...rmDetails} isOut={isOut} />
      </View>
      {!!tag && !isOut && (
        <Picture source={tag} style={styles.tag} contentFit="contain" contentPosition="right" />
      )}
    </AnimatedPressable>
  )
}

type PicturesProps = RMDetails & { isOut: boolean; hasHint: boolean; onSwipe: (page: number) => void }

function Pictures({ media, isOut, hasHint, onSwipe }: PicturesProps) {
  const images = picturesInOrder(media)
  const Frame = isOut ? GrayScale : View
  return (
    <Frame>
      <PicturePages
        images={images.length > 0 ? images : ['']}
        {...PAGE}
        hasHint={hasHint}
        areDotsBelow
        onSwipe={onSwipe}
        draw={(url) => (
          <View style={styles.page}>
            <ProductPicture url={url} contentFit="cover" style={styles.picture} testID="rmImage" />
          </View>
        )}
      />
    </Frame>
  )
}

/** The whole card is the button: this part of it says so. */
function CutsButton({ availableVariations, isOut }: RMDetails & { isOut: boolean }) {
  const { infoText = '', options = '' } = availableVariations ?? {}
  const tint = isOut ? color.smokeyGreyDark : color.heartyRed
  return (
    <View testID="rmButton" style={styles.button}>
      <Text variant="title10" numberOfLines={1} style={{ color: tint, flexShrink: 1 }}>
        {isOut ? 'Explore Cuts' : `${infoText} ${options}`.trim()}
      </Text>
      <ChevronRight size={14} color={tint} />
    </View>
  )
}

const WIDTH = screenWidth / 2
const MARGIN = 12
const PAGE = { width: WIDTH, height: (WIDTH - 2 * MARGIN) / 1.467 + 2 * MARGIN }

const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: color.white },
  page: { ...PAGE, padding: MARGIN },
  picture: { flex: 1, borderRadius: 8 },
  body: { flex: 1, justifyContent: 'space-between', gap: 12, padding: 12 },
  button: {
    height: 29,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey3,
  },
  tag: { position: 'absolute', top: 0, right: 0, width: 120, height: 22 },
})
