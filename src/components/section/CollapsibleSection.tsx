import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import { type LayoutChangeEvent, Pressable, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle, useDerivedValue } from 'react-native-reanimated'
import { ChevronUp } from '../icons/icons'
import { AnimatedPressable } from '../pressable/AnimatedPressable'
import { AnimatedText } from '../text/Text'
import { tokenStyles } from '../tokens/tokens'
import { collapsedHeight, type Preview } from './collapsedHeight'
import { useAnimatedSectionList } from './useAnimatedSectionList'
import type { SharedHeight } from './useSharedHeight'

export type SectionHandle = {
  toggleSection: () => void
  /** Opens it once the page has scrolled to it. */
  openSectionDelayed: () => void
  /** Whether the section is collapsed. Right after a press on its header: whether it was. */
  hasSectionExpanded: () => boolean
}

type Props = Pick<SharedHeight, 'sharedListHeight' | 'sharedItemHeight' | 'onLayoutListHeight'> & {
  ref?: Ref<SectionHandle>
  /** Gets the style that turns the header's chevron. */
  headerComponent: (iconStyle: AnimatedStyle<ViewStyle>) => ReactNode
  isSectionToggleEnabled?: boolean
  opacityAnimationEnabled?: boolean
  /** Follows each press on the header that toggles the section. */
  onPress?: () => void
  /** Tells where the body begins, and how much of it shows. */
  onLayoutBody?: (event: LayoutChangeEvent) => void
  /** For a section that starts with its first rows and a button to view more. Others open and close whole. */
  preview?: Preview
  onViewMore?: () => void
  /** The same button shows only the first rows again. */
  onViewLess?: () => void
  children: ReactNode
}

/** A titled block whose body opens and collapses. */
export function CollapsibleSection({
  ref,
  headerComponent,
  sharedListHeight,
  sharedItemHeight,
  onLayoutListHeight,
  isSectionToggleEnabled = false,
  opacityAnimationEnabled = true,
  onPress,
  onLayoutBody,
  preview,
  onViewMore,
  onViewLess,
  children,
}: Props) {
  const hasMore = !!preview && preview.count > 1
  const listViewThreshold = useDerivedValue(() => collapsedHeight(sharedItemHeight.get(), preview))
  const section = useAnimatedSectionList({ sharedListHeight, listViewThreshold, hasExpanded: !hasMore })
  const { isCollapsed, toggleSection, openSectionDelayed } = section

  useImperativeHandle(ref, () => ({
    toggleSection,
    openSectionDelayed,
    hasSectionExpanded: () => isCollapsed.get(),
  }))

  const pressHeader = () => {
    toggleSection()
    onPress?.()
  }
  const pressViewMore = () => {
    if (isCollapsed.get()) onViewMore?.()
    else onViewLess?.()
    toggleSection()
  }
  const availableCount = preview ? preview.count - preview.soldOutCount : 0

  const header = (
    <View style={[styles.header, !!preview && styles.previewHeader]}>
      {headerComponent(preview ? {} : section.animatedIconStyle)}
    </View>
  )

  return (
    <>
      {isSectionToggleEnabled ? (
        <Pressable role="button" onPress={pressHeader}>
          {header}
        </Pressable>
      ) : (
        header
      )}
      <Animated.View onLayout={onLayoutBody} style={[styles.body, section.animatedHeightStyle]}>
        <Animated.View
          testID="sectionList-container"
          onLayout={onLayoutListHeight}
          needsOffscreenAlphaCompositing
          style={[
            styles.content,
            hasMore && styles.aboveButton,
            opacityAnimationEnabled && !preview && section.animatedListStyle,
          ]}
        >
          {children}
        </Animated.View>
        {hasMore && (
          <>
            <Animated.View style={[styles.foot, section.buttonStyle]}>
              {availableCount === 1 ? (
                <View style={styles.cover} />
              ) : (
                <LinearGradient colors={fading} style={styles.fade} />
              )}
            </Animated.View>
            <AnimatedPressable role="button" onPress={pressViewMore} style={styles.viewMore}>
              <AnimatedText variant="title10" color="$heartyRed" style={section.buttonStyle}>
                View more
              </AnimatedText>
              <Animated.View style={section.animatedButtonIconStyle}>
                <ChevronUp size={16} />
              </Animated.View>
            </AnimatedPressable>
          </>
        )}
      </Animated.View>
    </>
  )
}

/** From nothing to the page's own colour. */
const fading = [0, 0.2, 0.6, 0.8, 1, 1, 1].map((alpha) => `rgba(252, 250, 247, ${alpha})`) as [
  string,
  string,
  ...string[],
]

const styles = tokenStyles({
  header: { paddingHorizontal: '$4', paddingTop: 24, paddingBottom: 18 },
  previewHeader: { paddingTop: 12, paddingBottom: 0 },
  body: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  aboveButton: { paddingBottom: 40 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  fade: { height: 120 },
  cover: { height: 59, backgroundColor: '$grey11' },
  viewMore: {
    position: 'absolute',
    bottom: 14,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: '$2',
    borderRadius: 50,
    backgroundColor: '$white',
    shadowColor: '#0000002E',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 1,
    shadowRadius: 1,
    elevation: 1,
  },
})
