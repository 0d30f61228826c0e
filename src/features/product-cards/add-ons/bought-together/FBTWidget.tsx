import { useQuery } from '@tanstack/react-query'
import { View } from 'react-native'
import { Typography } from '@/components/tokens/Typography'
import { fetchFBT } from '../data/boughtTogether'
import { FBTProducts } from './FBTProducts'

/** What goes with a product, at the foot of its add-on sheet. It loads anew each time the sheet opens. */
export function FBTWidget({ parentProductId }: { parentProductId: string }) {
  const { data: products = [] } = useQuery({
    queryKey: ['FBT', parentProductId],
    queryFn: () => fetchFBT(parentProductId),
    retry: false,
  })
  if (products.length === 0) return null
  return (
    <View>
      <FBTProducts
        products={products}
        titleStyle={Typography.title6}
        sourceView="addon"
        additionalEventData={{ pageName: 'addon' }}
      />
    </View>
  )
}
