import { type Ref, type RefObject, useImperativeHandle } from 'react'
import { Pressable, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import LegacyColors from '@/components/tokens/LegacyColors'
import { screenHeight } from '@/core/utils/screen'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import type { DropdownTitleHandle } from './CategoryDropdownTitle'
import { DropdownRow } from './DropdownRow'
import { useDropdownMotion } from './useDropdownMotion'

export type DropdownHandle = { toggelCategoryDropdown(): void }

type Props = {
  ref?: Ref<DropdownHandle>
  l1categoryItems: (CategoryTreeNode | null | undefined)[]
  handleOptionPress: (id: number, displayType: CategoryTreeNode['display_type']) => void
  /** Keeps the toolbar free. */
  containerStyle?: StyleProp<ViewStyle>
  iconRef?: RefObject<DropdownTitleHandle | null>
}

const MAX_PANEL_HEIGHT = 0.65 * screenHeight

/** The other categories, in a panel that drops from under the toolbar. */
export function Dropdown({ ref, l1categoryItems, handleOptionPress, containerStyle, iconRef }: Props) {
  const { isOpen, toggleView, hideDropDown, measure, dimming, sliding } = useDropdownMotion({
    maxHeight: MAX_PANEL_HEIGHT,
    onChange: (isNowOpen) => iconRef?.current?.toggleIcon(isNowOpen),
  })
  useImperativeHandle(ref, () => ({ toggelCategoryDropdown: toggleView }))

  if (!isOpen) return null
  return (
    <Animated.View style={[styles.layer, containerStyle, dimming]}>
      <Pressable
        testID="dropdownBackdrop"
        accessibilityLabel="Close"
        style={StyleSheet.absoluteFill}
        onPress={toggleView}
      />
      <Animated.View style={[styles.panel, sliding]} onLayout={measure}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {l1categoryItems.map(
            (category) =>
              category && (
                <DropdownRow
                  key={category.id}
                  category={category}
                  onPress={() =>
                    hideDropDown(() => handleOptionPress(category.id, category.display_type), 400)
                  }
                />
              ),
          )}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 2 },
  panel: { maxHeight: MAX_PANEL_HEIGHT, paddingHorizontal: 20, backgroundColor: LegacyColors.WHITE },
})
