import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { StyleSheet, type ViewStyle } from 'react-native'
import type { BannerData } from '@/shop/mastheads/records'
import type { FilterSelection } from '../data/records'
import { FilterHeader, type FilterHeaderProps } from '../filters/bar/FilterHeader'
import { BannerList } from '@/shop/mastheads/BannerList'
import { type SubCategoryListProps, SubCategoryListSection } from './sub-categories/SubCategoryListSection'

type Props = SubCategoryListProps &
  Omit<FilterHeaderProps, 'appliedFilters' | 'isLoading'> & {
    bannerdata?: BannerData
    isLoading?: boolean
    filters?: FilterSelection
    animatedMasteheadStyle: AnimatedStyle<ViewStyle>
  }

/** What slides away under the toolbar: the category's banner, its parts and the filter bar. */
export function PLPMastHead({
  bannerdata,
  subCategory,
  categoryImage,
  selectedSubCategoryId,
  onSubCategoryChange,
  isL1Category,
  animatedMasteheadStyle,
  isLoading = false,
  filters,
  ...filterBar
}: Props) {
  return (
    <Animated.View style={[styles.masthead, animatedMasteheadStyle]}>
      <BannerList bannerData={bannerdata} />
      <SubCategoryListSection
        subCategory={subCategory}
        categoryImage={categoryImage}
        selectedSubCategoryId={selectedSubCategoryId}
        onSubCategoryChange={onSubCategoryChange}
        isL1Category={isL1Category}
      />
      <FilterHeader {...filterBar} isLoading={isLoading} appliedFilters={filters} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  masthead: { overflow: 'hidden', boxShadow: '0 1px 3px #0000001F' },
})
