import { useEffect, useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { useEventProps } from '@/core/navigation/useEventProps'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenHeight } from '@/core/utils/screen'
import { listingPageEvents } from '../analytics/listingPageEvents'
import { NO_CATEGORY } from '@/shop/categories/categoryTree'
import { openNestedListing, openRmListing } from '../data/openListing'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import type { FilterSelection } from '../data/records'
import { ProductCount } from '../filters/bar/ProductCount'
import { PLPFilter } from '../filters/sheet/PLPFilter'
import { AnimatedHeader } from '../header/AnimatedHeader'
import type { DropdownTitleHandle } from '../header/dropdown/CategoryDropdownTitle'
import { Dropdown, type DropdownHandle } from '../header/dropdown/Dropdown'
import { useAnimatedMasthead } from '../header/useAnimatedMasthead'
import { useAnimatedThemeColor } from '../header/useAnimatedThemeColor'
import { useCollapseOnScroll } from '../header/useCollapseOnScroll'
import { useMastheadHeight } from '../header/useMastheadHeight'
import type { ListingFormProps } from './PlpView'
import { ProductList, type ProductListRef } from './ProductList'

/** The products of a category under a header that slides away: banners, sub-categories and filters. */
export function CategoryListing({
  listing,
  bannerData,
  categoryBackground,
  switches,
  isCompactTileEnabled,
  filterList,
  isFilterLoading,
  children,
}: ListingFormProps) {
  const {
    selectedCategory,
    selectedCategoryId,
    selectedSubCategoryId,
    isL1Category,
    filters,
    isLoading,
    products,
  } = listing
  const subCategory = selectedCategory?.sub_categories ?? []
  const eventProps = useEventProps()
  const { top } = useSafeAreaInsets()

  const list = useRef<ProductListRef>(null)
  const dropdown = useRef<DropdownHandle>(null)
  const chevron = useRef<DropdownTitleHandle>(null)
  const filterSheet = useRef<BottomSheetHandle>(null)

  const theme = useAnimatedThemeColor({ backgroundColor: categoryBackground?.color, baseColor: '#FFEBF1' })
  const { height, headerHeightShareValue } = useMastheadHeight({
    subCategoryCount: subCategory.length,
    isL1Category,
    bannerData,
    isProductLoading: isLoading,
  })
  const masthead = useAnimatedMasthead({ themeColor: theme.animatedColor, headerHeightShareValue })
  const scrollView = useCollapseOnScroll(masthead)

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [filters, selectedCategoryId, selectedSubCategoryId])

  function setFinalFilter(next: FilterSelection) {
    listingPageEvents.filterApplied(selectedCategory, filters, eventProps)
    listing.setFilters(next)
  }

  function onSubcategoryChange(node?: CategoryTreeNode) {
    if (node?.sub_categories?.length) openNestedListing(node.id, { categoryBackground, bannerData })
    else listing.setSelectedSubCategoryId(node?.id ?? NO_CATEGORY)
  }

  function handleOptionPress(id: number, displayType: CategoryTreeNode['display_type']) {
    if (!openRmListing(id, displayType, switches.isVAJourneyEnabled)) listing.setSelectedCategoryId(id)
  }

  return (
    <>
      <ProductList
        productData={listing.productData}
        products={products}
        isLoading={isLoading}
        isRefetching={listing.isRefetching}
        reFetchUnfiltered={listing.reFetchUnfiltered}
        selectedCategoryId={selectedCategoryId}
        isCompactTileEnabled={isCompactTileEnabled}
        isVLPAddonEnabled={switches.isVLPAddonEnabled}
        scrollRef={(ref) => {
          list.current = ref
          scrollView(ref?.getNativeScrollRef() ?? null)
        }}
        filterList={filterList}
        ListHeader={
          <ProductCount productCount={products.length} filterList={filterList} isProductLoading={isLoading} />
        }
        style={masthead.flatListStyle}
        contentContainerStyle={{ paddingTop: height + 10, paddingBottom: 150 }}
        progressViewOffset={height}
      />
      <AnimatedHeader
        selectedCategory={selectedCategory}
        selectedCategoryId={selectedCategoryId}
        handleDropdownPress={() => dropdown.current?.toggelCategoryDropdown()}
        iconRef={chevron}
        animatedHeightStyle={masthead.animatedHeaderStyle}
        animatedTranslateStyle={masthead.animatedTranslateStyle}
        animatedMasteheadStyle={masthead.mastheadStyle}
        statusBarColor={theme.themeColor}
        subCategory={subCategory}
        categoryImage={selectedCategory?.cat_img}
        selectedSubCategoryId={selectedSubCategoryId}
        isL1Category={isL1Category}
        onSubcategoryChange={onSubcategoryChange}
        bannerData={bannerData}
        filterBottomSheetRef={filterSheet}
        filterList={filterList}
        filters={filters}
        setFinalFilter={setFinalFilter}
        totalCount={products.length}
        isProductFetching={isLoading}
      />
      {children}
      <Dropdown
        ref={dropdown}
        l1categoryItems={listing.categoryData}
        handleOptionPress={handleOptionPress}
        containerStyle={{ marginTop: top + CommonConstants.HEADER_HEIGHT }}
        iconRef={chevron}
      />
      <BottomSheet
        ref={filterSheet}
        height={screenHeight * 0.7}
        swipeDownToClose={false}
        onOpen={() => listingPageEvents.filterSheetOpened(filters, eventProps)}
      >
        <PLPFilter
          filterList={filterList}
          isFilterLoading={isFilterLoading}
          finalFilter={filters}
          setFilters={listing.setFilters}
          setFinalFilter={(next) => {
            setFinalFilter(next)
            filterSheet.current?.hideSheet()
          }}
          productCountFetch={listing.productCountFetch}
          productCount={products.length}
        />
      </BottomSheet>
    </>
  )
}
