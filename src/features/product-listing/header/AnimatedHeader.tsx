import type { ComponentProps, Ref } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { BackButton } from '@/components/header/BackButton'
import { BMHeader } from '@/components/header/BMHeader'
import { headerEvents } from '../analytics/headerEvents'
import type { BannerData } from '@/shop/mastheads/records'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import { CategoryDropdownTitle, type DropdownTitleHandle } from './dropdown/CategoryDropdownTitle'
import { PLPMastHead } from './PLPMastHead'
import { SearchButton } from '@/shop/mastheads/SearchButton'

type MastHeadProps = ComponentProps<typeof PLPMastHead>

type Props = Pick<
  MastHeadProps,
  | 'subCategory'
  | 'categoryImage'
  | 'selectedSubCategoryId'
  | 'isL1Category'
  | 'filterBottomSheetRef'
  | 'filterList'
  | 'filters'
  | 'setFinalFilter'
  | 'animatedMasteheadStyle'
> & {
  selectedCategory?: CategoryTreeNode
  selectedCategoryId?: number
  handleDropdownPress: () => void
  iconRef: Ref<DropdownTitleHandle>
  animatedHeightStyle: AnimatedStyle<ViewStyle>
  animatedTranslateStyle: AnimatedStyle<ViewStyle>
  statusBarColor: string
  bannerData?: BannerData
  onSubcategoryChange: MastHeadProps['onSubCategoryChange']
  totalCount?: number
  isProductFetching?: boolean
}

/** The listing's toolbar, and under it the masthead that the scrolling slides away. */
export function AnimatedHeader({
  selectedCategory,
  selectedCategoryId,
  handleDropdownPress,
  iconRef,
  animatedHeightStyle,
  animatedTranslateStyle,
  statusBarColor,
  bannerData,
  onSubcategoryChange,
  totalCount,
  isProductFetching,
  filters,
  ...masthead
}: Props) {
  return (
    <View style={styles.header}>
      <Animated.View style={animatedHeightStyle}>
        <BMHeader
          backgroundColor="$transparent"
          statusBarColor={statusBarColor}
          barStyle="dark-content"
          leading={<BackButton />}
          title={
            <CategoryDropdownTitle
              ref={iconRef}
              selectedCategory={selectedCategory}
              onDropdownPress={handleDropdownPress}
            />
          }
          trailing={
            <SearchButton selectedCategoryId={selectedCategoryId} report={headerEvents.searchPressed} />
          }
        />
      </Animated.View>
      <Animated.View style={animatedTranslateStyle}>
        <PLPMastHead
          {...masthead}
          bannerdata={bannerData}
          onSubCategoryChange={onSubcategoryChange}
          productCount={totalCount}
          filters={filters}
          filterCount={Object.keys(filters ?? {}).length}
          isLoading={isProductFetching}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
})
