import { type ReactNode, useEffect, useState } from 'react'
import { Pressable, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Accordion } from '@/components/accordion/Accordion'
import { useImageDimensions } from '@/components/media/useImageDimensions'
import { space } from '@/components/tokens/scales'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import type { Banner, ShipmentDetail } from '../../data/records'
import { statusMedia } from '../../data/statusMedia'
import { useDeliveryTimer } from '../../state/useDeliveryTimer'
import { BigOrderStatusBanner } from './BigOrderStatusBanner'
import { CompactOrderStatusView } from './CompactOrderStatusView'
import { OrderStatusBottomView } from './OrderStatusBottomView'
import { PromotionalBanner } from './PromotionalBanner'
import { ViewMoreItem } from './ViewMoreItem'

type Props = {
  shipmentDetail: ShipmentDetail
  bannerList: Banner[]
  isOrderCompleted: boolean
  /** The customer has been here before: nothing moves by itself. */
  isLifeCycleMethodCalled: boolean
  isStoreFrontEnabled: boolean
  reloadData: () => void
}

/** Where the shipment stands. Over one that is under way the shop's banners take the room, until a tap. */
export function OrderStatus({
  shipmentDetail,
  bannerList,
  isOrderCompleted,
  isLifeCycleMethodCalled,
  isStoreFrontEnabled,
  reloadData,
}: Props) {
  const hasBanners = bannerList.length > 0 && !isOrderCompleted
  const [chosen, setChosen] = useState<'banners' | 'status'>()
  const timer = useDeliveryTimer(shipmentDetail, () => hasBanners && reloadData())
  const { width, height } = useImageDimensions(shipmentDetail.deliveryDetails?.deliveryLabel).imageData
  const media = statusMedia(shipmentDetail, isStoreFrontEnabled)
  const message = isStoreFrontEnabled ? shipmentDetail.degradationInfoV2?.messageLine?.[0] : undefined

  useEffect(() => {
    if (!hasBanners || isLifeCycleMethodCalled) return
    // The status shows first, so that the customer sees what the banners take the place of.
    const frame = requestAnimationFrame(() => setChosen('banners'))
    return () => cancelAnimationFrame(frame)
  }, [hasBanners, isLifeCycleMethodCalled])

  const status = { shipmentDetail, timer, aspectRatio: height ? width / height : 1.2 }
  const messageLine = !!message?.text && (
    <OrderStatusBottomView title={message.text} infoIcon={message.icon} />
  )
  const bigStatus = (
    <View style={{ marginTop: space[5] }}>
      <BigOrderStatusBanner
        {...status}
        mediaUrl={media.large}
        isOrderCompleted={isOrderCompleted}
        isBrenmarCreditEnabled={RemoteConfig.isOn(RemoteConfig.keys.is_brenmar_credit_order_tracking_enabled)}
      />
      {messageLine}
    </View>
  )
  if (!hasBanners) return bigStatus

  const showsBanners = chosen === 'banners'
  const moving = { duration: chosen ? DURATION : 0 }
  return (
    <>
      <Arrangement {...moving} isOpen={showsBanners} shift={100}>
        {/* Until they are first looked at, they must not count as seen. */}
        {chosen && (
          <PromotionalBanner
            bannerList={bannerList}
            isClickEnabled={showsBanners}
            shipmentDetail={shipmentDetail}
          />
        )}
        <Pressable role="button" style={{ marginTop: -30 }} onPress={() => setChosen('status')}>
          <CompactOrderStatusView {...status} mediaUrl={media.small} />
          {messageLine}
        </Pressable>
      </Arrangement>
      <Arrangement {...moving} isOpen={!showsBanners} shift={-100}>
        {bigStatus}
        <Pressable role="button" onPress={() => setChosen('banners')}>
          <ViewMoreItem />
        </Pressable>
      </Arrangement>
    </>
  )
}

const DURATION = 800

type ArrangementProps = { isOpen: boolean; shift: number; duration: number; children: ReactNode }

/** One of the two faces of the header. It unfolds as the other folds. */
const Arrangement = ({ isOpen, shift, duration, children }: ArrangementProps) => (
  <Animated.View
    style={{
      opacity: isOpen ? 1 : 0,
      transform: [{ translateY: isOpen ? 0 : shift }],
      pointerEvents: isOpen ? 'auto' : 'none',
      transitionProperty: ['opacity', 'transform'],
      transitionDuration: duration,
    }}
  >
    <Accordion isOpen={isOpen} duration={duration}>
      {children}
    </Accordion>
  </Animated.View>
)
