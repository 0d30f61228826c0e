/*
 * Draws a gift's picture in an area of fixed proportions, with a shimmer laid over it until the
 * picture reports the end of its load. The area gets its height from its width, so what stands
 * below keeps its place when the picture comes in.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { color } from '@/components/tokens/color'

/** Shimmers until the picture has come, or can't. */
export function GiftPicture({ url }: { url?: string }) {
  const [isLoaded, setIsLoaded] = useState(false)
  return (
    <View style={styles.area}>
      {!!url && (
        <Picture source={url} contentFit="contain" style={styles.fill} onLoadEnd={() => setIsLoaded(true)} />
      )}
      {!isLoaded && (
        <Shimmer style={StyleSheet.absoluteFill}>
          <ShimmerBlock style={styles.fill} />
        </Shimmer>
      )}
    </View>
  )
}

/**
 * The ratio is width over height: 188 wide makes 128 high.
 */
const styles = StyleSheet.create({
  area: { width: '100%', aspectRatio: 1.46875, backgroundColor: color.white },
  fill: { flex: 1, borderRadius: 0 },
})
