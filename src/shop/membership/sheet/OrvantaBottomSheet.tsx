import { useQuery } from '@tanstack/react-query'
import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { Celebration } from '@/components/media/Celebration'
import { Lottie } from '@/components/media/Lottie'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { objectToQueryString } from '@/core/requests/queryString'
import { fetchAccepted } from '@/core/requests/requestResult'
import type { Amount } from '@/shop/product/records'
import joined from '@assets/animations/joined.json'
import loading from '@assets/animations/loading.json'
import type { OrvantaSheetData, MembershipOffer } from '../types'
import { Offer } from './Offer'

export type OrvantaSheetHandle = { showOrvantaBottomSheet: (product: OrvantaSheetData) => void }

type Props = { ref: Ref<OrvantaSheetHandle>; onJoined: () => void }

/** Offers the membership over the page, and celebrates whoever joins. */
export function OrvantaBottomSheet({ ref, onJoined }: Props) {
  const sheet = useRef<BottomSheetHandle>(null)
  const [product, setProduct] = useState<OrvantaSheetData>()
  const [isCelebrating, setIsCelebrating] = useState(false)

  useImperativeHandle(ref, () => ({
    showOrvantaBottomSheet(next) {
      setProduct(next)
      sheet.current?.showSheet()
    },
  }))

  const celebrate = () => {
    onJoined()
    sheet.current?.hideSheet()
    setIsCelebrating(true)
  }
  return (
    <>
      <BottomSheet
        ref={sheet}
        height="content"
        background={<LinearGradient colors={maroon} style={StyleSheet.absoluteFill} />}
        showCloseIcon={false}
        containerStyle={styles.sheet}
      >
        {product && <OrvantaBottomSheetContent product={product} onJoined={celebrate} />}
      </BottomSheet>
      {isCelebrating && <Celebration source={joined} onFinish={() => setIsCelebrating(false)} />}
    </>
  )
}

const { 100: nearBlack, 200: darkMaroon, 300: lightMaroon } = LegacyColors.MAROON
const maroon = [lightMaroon, darkMaroon, nearBlack] as const

type ContentProps = { product: OrvantaSheetData; onJoined: () => void }

function OrvantaBottomSheetContent({ product, onJoined }: ContentProps) {
  const { data: offer, isPending } = useMembershipOffer(product)
  if (offer) return <Offer offer={offer} imageUrl={product.orvaImgUrl} onJoined={onJoined} />
  return (
    <View style={styles.loading}>
      {isPending && (
        <>
          <Lottie source={loading} style={styles.spinner} />
          <PlainText style={[Typography.text1, Typography.textWhite]}>Loading</PlainText>
        </>
      )}
    </View>
  )
}

async function loadOffer(price: Amount, variantId: string): Promise<MembershipOffer> {
  const query = { page_type: 'PLP', product_discounted_price: price, product_id: variantId }
  const answer = await fetchAccepted({
    service: 'DiscoveryBFF',
    path: `/api/v2/widgets?${objectToQueryString(query)}`,
  })
  return answer.data.widgets[0].value
}

const useMembershipOffer = ({ orvaDiscountPrice = '', variantId = '' }: OrvantaSheetData) =>
  useQuery({
    queryKey: ['MEMBERSHIP_OFFER', orvaDiscountPrice, variantId],
    queryFn: () => loadOffer(orvaDiscountPrice, variantId),
    gcTime: 0,
  })

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden' },
  loading: { height: 230, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 60, height: 60 },
})
