import { useEffect } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { PlainText } from '@/components/text/PlainText'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import { L1_SUBCATEGORY_ITEM_HEIGHT, SUBCATEGORY_ITEM_HEIGHT } from '@/shop/mastheads/banner'
import { listingPageEvents } from '../analytics/listingPageEvents'
import type { SubCategoryChoice } from '../data/records'

type Props = {
  subCategory: SubCategoryChoice
  isSelected: boolean
  /** Shows the name alone. */
  isL1Category: boolean
  onPress: (id: number) => void
  onLayout: (event: LayoutChangeEvent) => void
}

export function SubCategoryItem({ subCategory, isSelected, isL1Category, onPress, onLayout }: Props) {
  const eventProps = useEventProps()

  function press() {
    listingPageEvents.subCategoryPressed({ subCategory, isSelected, isL1Category }, eventProps)
    onPress(subCategory.id)
  }

  return (
    <AnimatedPressable
      role="tab"
      aria-selected={isSelected}
      style={[styles.item, isL1Category && styles.nameOnly]}
      onPress={press}
      onLayout={onLayout}
    >
      {!isL1Category && (
        <CategoryPicture testID="tabImage" url={subCategory.image} isSubCategory style={styles.picture} />
      )}
      <PlainText
        testID="tabTitle"
        numberOfLines={isL1Category ? 1 : 2}
        style={[isSelected ? Typography.title8 : Typography.title9, styles.name]}
      >
        {subCategory.name}
      </PlainText>
      <SelectionUnderline isSelected={isSelected} />
    </AnimatedPressable>
  )
}

const HIDDEN = 0.5

function SelectionUnderline({ isSelected }: { isSelected: boolean }) {
  const scale = useSharedValue(HIDDEN)

  useEffect(() => {
    scale.set(withSpring(isSelected ? 1 : HIDDEN, { duration: 300 }))
  }, [isSelected, scale])

  const growing = useAnimatedStyle(() => ({
    opacity: interpolate(scale.get(), [HIDDEN, 1], [0, 1]),
    transform: [{ scale: scale.get() }],
  }))
  return <Animated.View style={[styles.underline, growing]} />
}

const styles = tokenStyles({
  item: { width: 88, height: SUBCATEGORY_ITEM_HEIGHT, marginHorizontal: 10, alignItems: 'center' },
  nameOnly: { width: 'auto', minWidth: 88, height: L1_SUBCATEGORY_ITEM_HEIGHT, paddingTop: 11 },
  picture: { width: 88, height: 68 },
  name: { marginTop: '$1', textAlign: 'center' },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '$1',
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: '$heartyRed',
  },
})
