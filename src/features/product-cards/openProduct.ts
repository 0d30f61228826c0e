import { NavigationModule } from '@/core/navigation/NavigationModule'

/** Opens the host's page of a product that a listing shows. */
export const openProduct = (productId: string, selectedCategoryId = -1) =>
  NavigationModule.navigateToPDP({
    productId,
    previousPageSource: 'listingpage',
    previousPageSourceInfo: selectedCategoryId,
  })
