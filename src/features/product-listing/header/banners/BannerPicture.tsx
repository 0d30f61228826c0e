import { Image } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Lottie } from '@/components/media/Lottie'
import type { BannerMedia } from '../../data/records'

type Props = { media: BannerMedia; style: StyleProp<ViewStyle> }

export function BannerPicture({ media: { mediaType, appMedia, appImage }, style }: Props) {
  return (
    <View style={[styles.frame, style]}>
      {mediaType === 'LOTTIE' ? (
        appMedia && <Lottie source={appMedia} fit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Image source={appImage} style={StyleSheet.absoluteFill} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { borderRadius: 12, overflow: 'hidden' } })
