import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { space } from '@/components/tokens/scales'
import { CategoryDisplayType } from '@/shop/navigation/categoryTarget'
import { createPressGate } from '@/core/utils/timing'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import { Journey } from '@/shop/journeys/journeys'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { handleCategoryClickEvents } from './categoriesAnalytics'
import type { CategoryPageNode, SubCategoryPageNode } from './useCategoryPageResponse'
import type { AccordianRowProps } from './ViewableAccordianList'

export function SubCategoryBanner({ data, accordianListProps }: AccordianRowProps<CategoryPageNode>) {
  const categoryName = data.dispName ?? ''
  const [isFirstPress] = useState(createPressGate)

  const press = ({ id, parentId, dispName, displayType, subCatData }: SubCategoryPageNode) => {
    if (!isFirstPress()) return
    handleCategoryClickEvents({
      categoryId: Number(id),
      sourceInfo: String(parentId),
      pageInfo: categoryName,
      categoryName: dispName,
      primaryIndex: accordianListProps.itemIndex,
    })
    void NavigationModule.allCategoriesNavigation({
      isCategoryBannerPressed: false,
      pressedId: String(id),
      l0Id: String(parentId),
      l1Id: String(id),
      categoryName,
      subCategoryName: dispName,
      hasSubSubCategories: subCatData.length > 0,
      displayType,
      journey: displayType === CategoryDisplayType.RTC ? Journey.RTC : Journey.NULL,
      isSubCategory: true,
    })
  }

  if (data.subCatData.length === 0) return null
  return (
    <View style={styles.grid}>
      {data.subCatData.map((subCategory) => (
        <Pressable
          key={subCategory.id}
          testID="L1category"
          role="button"
          onPress={() => press(subCategory)}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        >
          <CategoryPicture
            testID="L1categoryImage"
            url={subCategory.dispImageUrl}
            isSubCategory
            style={styles.image}
          />
          <Text testID="L1categoryName" variant="title9" style={styles.name}>
            {subCategory.dispName}
          </Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: space[4] },
  tile: {
    width: '25%',
    alignItems: 'center',
    gap: space[2],
    paddingVertical: space[2],
    paddingHorizontal: space[1],
  },
  pressed: { transform: [{ scale: 0.99 }] },
  image: { width: 62, height: 62 },
  name: { textAlign: 'center' },
})
