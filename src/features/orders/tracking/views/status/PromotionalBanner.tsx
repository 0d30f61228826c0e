import { useState } from 'react'
import { Pressable, View } from 'react-native'
import CarouselList, { useScrollX } from '@/components/carousel/CarouselList'
import { DotIndicator } from '@/components/carousel/Dots'
import { Media } from '@/components/media/Media'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'
import { getMediaType } from '@/core/utils/common'
import { screenWidth } from '@/core/utils/screen'
import { useRowImpressions } from '@/framework/tracking/viewability/useRowImpressions'
import { aspectRatioMap } from '@/shop/vocabulary'
import type { Banner, ShipmentDetail } from '../../data/records'
import { sendBannerPressed, sendBannerSeen } from '../../trackingEvents'

type Props = {
  bannerList: Banner[]
  /** A banner follows a tap only while the customer can see it. */
  isClickEnabled: boolean
  shipmentDetail: ShipmentDetail
}

const HEIGHT = screenWidth / aspectRatioMap.large2
const keyExtractor = ({ integerId }: Banner, index: number) => `${integerId} ${index}`

/** The shop's news, over an order that is under way. */
export function PromotionalBanner({ bannerList, isClickEnabled, shipmentDetail }: Props) {
  const { onScroll, scrollX } = useScrollX()
  const rows = { data: bannerList, keyExtractor }
  const impressions = useRowImpressions(rows, (banner, index) =>
    sendBannerSeen(banner, index, shipmentDetail),
  )
  // The platform's lists take no other listener later on.
  const [viewability] = useState([impressions])
  const hasDots = bannerList.length > 1

  return (
    <View testID="promotionalBanner" style={[styles.carousel, hasDots && styles.aboveNext]}>
      <CarouselList
        {...rows}
        onScroll={onScroll}
        getItemLayout={(_, index) => ({ length: screenWidth, offset: index * screenWidth, index })}
        viewabilityConfigCallbackPairs={viewability}
        renderItem={({ item, index }) => (
          <BannerListItem
            widget={item}
            index={index}
            isClickEnabled={isClickEnabled}
            shipmentDetail={shipmentDetail}
          />
        )}
      />
      {hasDots && (
        <DotIndicator
          scrollX={scrollX}
          containerWidth={screenWidth}
          dataLength={bannerList.length}
          dotColor="$white"
          animatedOpacity={0.5}
          expandableDotWidth={8}
          dotSpacing={2.67}
          top={HEIGHT - 36}
        />
      )}
    </View>
  )
}

type ItemProps = Omit<Props, 'bannerList'> & { widget: Banner; index: number }

function BannerListItem({ widget, index, isClickEnabled, shipmentDetail }: ItemProps) {
  const { appUrl, appMedia = '' } = widget

  function open() {
    if (!appUrl || !isClickEnabled) return
    sendBannerPressed(widget, index, shipmentDetail)
    host.openDeepLink(appUrl)
  }

  return (
    <Pressable accessibilityLabel={widget.key} role="link" onPress={open}>
      <Media url={appMedia} type={getMediaType(appMedia)} fit="cover" style={styles.banner} />
    </Pressable>
  )
}

const styles = tokenStyles({
  carousel: { height: HEIGHT },
  aboveNext: { marginBottom: '$4' },
  banner: { width: screenWidth, height: HEIGHT },
})
