import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { color } from '@/components/tokens/color'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenHeight } from '@/core/utils/screen'

/** What the list wears where a product's masthead scrolls along at its head. */
export function useFnsAnimatedMasthead({ isProductLoading }: { isProductLoading: boolean }) {
  const { top } = useSafeAreaInsets()
  return {
    fnsListContainerStyle: {
      backgroundColor: isProductLoading ? color.white : color.grey11,
      minHeight: screenHeight - CommonConstants.HEADER_HEIGHT - top,
    },
  }
}
