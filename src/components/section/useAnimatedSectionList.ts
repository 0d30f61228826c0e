import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'

/** How long a page takes to scroll to a section that it then opens. */
export const estimatedTimeFlatlistScrollToIndex = 350

type Options = {
  /** How high the content is. */
  sharedListHeight: SharedValue<number>
  /** How much of it a collapsed section shows. */
  listViewThreshold: SharedValue<number>
  hasExpanded?: boolean
}

/** Opens and collapses a section on the UI thread. One motion runs to its end before the next may start. */
export function useAnimatedSectionList({ sharedListHeight, listViewThreshold, hasExpanded }: Options) {
  const height = useSharedValue(0)
  const opacity = useSharedValue(1)
  const isCollapsed = useSharedValue(!hasExpanded)
  const isMoving = useSharedValue(false)

  useAnimatedReaction(
    () => ({ whole: sharedListHeight.get(), collapsed: listViewThreshold.get() }),
    ({ whole, collapsed }) => {
      if (isMoving.get()) return
      height.set(isCollapsed.get() ? collapsed : whole)
      opacity.set(isCollapsed.get() ? 0 : 1)
    },
  )

  /** The content may have changed its height while the section moved. */
  const rest = (willBeCollapsed: boolean) => {
    'worklet'
    height.set(willBeCollapsed ? listViewThreshold.get() : sharedListHeight.get())
    isCollapsed.set(willBeCollapsed)
    isMoving.set(false)
  }

  const collapse = () =>
    opacity.set(
      withTiming(0, { duration: 100 }, () =>
        height.set(withTiming(listViewThreshold.get(), { duration: 200 }, () => rest(true))),
      ),
    )
  const expand = () =>
    height.set(
      withTiming(sharedListHeight.get(), { duration: 150 }, () =>
        opacity.set(withTiming(1, { duration: 100 }, () => rest(false))),
      ),
    )

  return {
    sharedHeight: height,
    isCollapsed,

    toggleSection() {
      if (isMoving.get()) return
      isMoving.set(true)
      if (isCollapsed.get()) expand()
      else collapse()
    },

    /** Opens once the page has scrolled to the section. */
    openSectionDelayed() {
      if (isMoving.get() || !isCollapsed.get()) return
      isMoving.set(true)
      opacity.set(withTiming(1, { duration: 100 }))
      height.set(
        withDelay(
          estimatedTimeFlatlistScrollToIndex,
          withTiming(sharedListHeight.get(), { duration: 150 }, () => rest(false)),
        ),
      )
    },

    animatedHeightStyle: useAnimatedStyle(() => ({ height: height.get() })),
    animatedListStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    /** Turns the chevrons, which point up at an open section. */
    animatedIconStyle: useAnimatedStyle(() => ({
      transform: [{ rotate: `${180 * (1 - height.get() / Math.max(sharedListHeight.get(), 1))}deg` }],
    })),
    animatedButtonIconStyle: useAnimatedStyle(() => {
      const ends = [listViewThreshold.get(), Math.max(sharedListHeight.get(), listViewThreshold.get() + 1)]
      return { transform: [{ rotate: `${interpolate(height.get(), ends, [180, 0])}deg` }] }
    }),
    /** For what only a collapsed section shows. */
    buttonStyle: useAnimatedStyle(() => ({
      display: height.get() < listViewThreshold.get() * 1.05 ? 'flex' : 'none',
    })),
  }
}
