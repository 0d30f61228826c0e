import { StyleSheet, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import loading from '@assets/animations/loading.json'
import type { OrvantaSheetData } from '../types'
import { Offer } from './Offer'
import { useMembershipOffer } from './useMembershipOffer'

type Props = { product: OrvantaSheetData; onJoined: () => void }

export function OrvantaBottomSheetContent({ product, onJoined }: Props) {
  const { result: offer, isLoading } = useMembershipOffer(product)
  if (!isLoading && offer) return <Offer offer={offer} imageUrl={product.orvaImgUrl} onJoined={onJoined} />
  return (
    <View style={styles.loading}>
      {isLoading && (
        <>
          <Lottie source={loading} style={styles.spinner} />
          <PlainText style={[Typography.text1, Typography.textWhite]}>Loading</PlainText>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  loading: { height: 230, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 60, height: 60 },
})
