import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { ChevronDown } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { space } from '@/components/tokens/scales'
import { createPressGate } from '@/core/utils/timing'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { handleCategoryClickEvents } from './categoriesAnalytics'
import type { CategoryPageNode } from './useCategoryPageResponse'
import type { AccordianRowProps } from './ViewableAccordianList'

export function CategoryBanner({ data, accordianListProps }: AccordianRowProps<CategoryPageNode>) {
  const { id, dispName, displayType, subCatData } = data
  const { animatedSharedValue, overrideHeaderPress, itemIndex } = accordianListProps
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${animatedSharedValue.get() * 180}deg` }],
  }))
  const hasSubCategories = subCatData.length > 0
  const [isFirstPress] = useState(createPressGate)

  const press = () => {
    if (!hasSubCategories) {
      if (!isFirstPress()) return
      void NavigationModule.allCategoriesNavigation({
        isCategoryBannerPressed: true,
        pressedId: String(id),
        l0Id: String(id),
        l1Id: null,
        categoryName: dispName,
        subCategoryName: null,
        displayType,
      })
    }
    requestAnimationFrame(overrideHeaderPress)
    handleCategoryClickEvents({
      categoryId: Number(id),
      sourceInfo: String(id),
      pageInfo: dispName,
      categoryName: dispName,
      primaryIndex: itemIndex,
    })
  }

  return (
    <Pressable
      testID="L0category"
      role="button"
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CategoryPicture testID="L0categoryImage" url={data.dispImageUrl} style={styles.image} />
      <View style={styles.texts}>
        <Text testID="L0categoryName" variant="title5">
          {dispName?.trim()}
        </Text>
        <Text testID="L0categoryDesc" variant="text1" style={styles.description}>
          {data.catDescription}
        </Text>
      </View>
      {hasSubCategories && (
        <Animated.View testID="listingArrow" style={chevronStyle}>
          <ChevronDown />
        </Animated.View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space[3], paddingTop: space[4] },
  pressed: { transform: [{ scale: 0.997 }] },
  image: { width: 60, height: 60 },
  texts: { flex: 1 },
  description: { color: color.grey1 },
})
