import { useEffect, useState } from 'react'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import type { BannerData } from '@/shop/mastheads/records'
import { FILTER_HEADER_HEIGHT } from '../filters/bar/FilterHeader'
import { getBannerHeight } from '@/shop/mastheads/banner'

type Options = {
  subCategoryCount: number
  isL1Category: boolean
  bannerData?: BannerData
  isProductLoading: boolean
}

/** The masthead's height, and the same height moving to each new one. It stays while products load. */
export function useMastheadHeight({ subCategoryCount, isL1Category, bannerData, isProductLoading }: Options) {
  const [height, setHeight] = useState(FILTER_HEADER_HEIGHT)
  const headerHeightShareValue = useSharedValue(height)

  const next = getBannerHeight(subCategoryCount, isL1Category, bannerData) + FILTER_HEADER_HEIGHT
  if (!isProductLoading && next !== height) setHeight(next)

  useEffect(() => {
    headerHeightShareValue.set(withTiming(height, { duration: 200 }))
  }, [height, headerHeightShareValue])

  return { height, headerHeightShareValue }
}
