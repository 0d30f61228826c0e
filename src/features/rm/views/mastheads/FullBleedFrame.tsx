import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { color } from '@/components/tokens/color'
import { FullBleedMastHead } from '@/shop/mastheads/full-bleed/FullBleedMastHead'
import type { ListingProps } from './ListingProps'
import { MastheadShadow } from './MastheadShadow'

type AnimatedViewStyle = ComponentProps<typeof Animated.View>['style']

type Props = Pick<ListingProps, 'drag' | 'search' | 'chips'> & {
  media: ComponentProps<typeof FullBleedMastHead>
  height: number
  /** Moves the whole masthead. */
  slide: AnimatedViewStyle
  /** Of the white over the medium. */
  veil: AnimatedViewStyle
  strip?: ReactNode
}

/** A medium with the rows that stay in sight at its foot. Touches pass through it to the list behind. */
export const FullBleedFrame = ({ media, height, slide, veil, strip, drag, search, chips }: Props) => (
  <GestureDetector gesture={drag} touchAction="pan-x">
    <Animated.View
      pointerEvents="box-none"
      testID="fullBleedMasthead"
      style={[styles.frame, { height }, slide]}
    >
      <View style={styles.paper} />
      <View pointerEvents="box-none">
        <View pointerEvents="none">
          <FullBleedMastHead {...media} />
          <Animated.View style={[styles.veil, veil]} />
        </View>
        <View style={[styles.foot, !search && styles.stripAlone]}>
          {strip}
          {search && <View style={!chips && styles.lastRow}>{search}</View>}
        </View>
      </View>
      {chips}
      <MastheadShadow />
    </Animated.View>
  </GestureDetector>
)

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0 },
  paper: { ...StyleSheet.absoluteFill, backgroundColor: color.white, pointerEvents: 'none' },
  // A little deeper than the medium, so that no edge of it shows.
  veil: { ...StyleSheet.absoluteFill, bottom: -1, backgroundColor: color.white },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 2, pointerEvents: 'box-none' },
  // Else the condensed masthead would leave its upper edge under the toolbar.
  stripAlone: { bottom: -10 },
  lastRow: { paddingBottom: 10, pointerEvents: 'box-none' },
})
