import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import loading from '@assets/animations/loading.json'
import type { OrvantaSheetData } from '../types'
import { Offer } from './Offer'
import { useMembershipOffer } from './useMembershipOffer'

type Props = {
  product: OrvantaSheetData
  onJoined: () => void
  onHeightCalculated: (height: number) => void
}

export function OrvantaBottomSheetContent({ product, onJoined, onHeightCalculated }: Props) {
  const { result: offer, isLoading } = useMembershipOffer(product)
  const { 100: nearBlack, 200: darkMaroon, 300: maroon } = LegacyColors.MAROON
  return (
    <LinearGradient colors={[maroon, darkMaroon, nearBlack]} style={styles.card}>
      {isLoading && (
        <View style={styles.loading}>
          <Lottie source={loading} style={styles.spinner} />
          <PlainText style={[Typography.text1, Typography.textWhite]}>Loading</PlainText>
        </View>
      )}
      {!isLoading && offer && (
        <View onLayout={({ nativeEvent }) => onHeightCalculated(nativeEvent.layout.height)}>
          <Offer offer={offer} imageUrl={product.orvaImgUrl} onJoined={onJoined} />
        </View>
      )}
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 60, height: 60 },
})
