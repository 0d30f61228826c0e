import { type Ref, type RefObject, useImperativeHandle } from 'react'
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { useOwnBackPress } from '@/core/navigation/useBackHandler'
import { screenHeight } from '@/core/utils/screen'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import type { DropdownTitleHandle } from './CategoryDropdownTitle'
import { useDropdownMotion } from './useDropdownMotion'

export type DropdownHandle = { toggelCategoryDropdown(): void }

type Props = {
  ref?: Ref<DropdownHandle>
  l1categoryItems: CategoryTreeNode[]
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
      <Backdrop onClose={toggleView} />
      <Animated.View style={[styles.panel, sliding]} onLayout={measure}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {l1categoryItems.map(({ id, subtitle, mobile_icon, display_type }) => (
            <View key={id}>
              <Pressable
                role="button"
                style={styles.row}
                onPress={() => hideDropDown(() => handleOptionPress(id, display_type), 400)}
              >
                <CategoryPicture url={mobile_icon} style={styles.picture} />
                <PlainText numberOfLines={1} style={[Typography.title1, styles.name]}>
                  {subtitle}
                </PlainText>
              </Pressable>
              <View style={styles.rule} />
            </View>
          ))}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}

/** A back press closes the panel, too, and not the page under it. */
function Backdrop({ onClose }: { onClose: () => void }) {
  useOwnBackPress(onClose)
  return (
    <Pressable
      testID="dropdownBackdrop"
      accessibilityLabel="Close"
      style={StyleSheet.absoluteFill}
      onPress={onClose}
    />
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 2 },
  panel: { maxHeight: MAX_PANEL_HEIGHT, paddingHorizontal: 20, backgroundColor: LegacyColors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 12 },
  picture: { width: 50, height: 50 },
  name: { flexShrink: 1, fontSize: 16 },
  rule: { height: 1, backgroundColor: '#D3D3D3', opacity: 0.5 },
})
