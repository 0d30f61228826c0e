import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isLottie, Media } from '@/components/media/Media'
import type { BannerMedia } from '../records'

type Props = { media: BannerMedia; style: StyleProp<ViewStyle> }

export function BannerPicture({ media: { mediaType, appMedia, appImage }, style }: Props) {
  const url = isLottie(mediaType) ? appMedia : appImage
  return (
    <View style={[styles.frame, style]}>
      {!!url && <Media url={url} type={mediaType} fit="cover" style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { borderRadius: 12, overflow: 'hidden' } })
