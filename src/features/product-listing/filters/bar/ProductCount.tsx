import { View } from 'react-native'
import Divider from '@/components/divider/Divider'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { pluralize } from '@/core/utils/common'
import type { FilterAttribute } from '../../data/records'
import { quickFiltersOnOffer } from './quickFilters'

type Props = { productCount?: number; filterList?: FilterAttribute[]; isProductLoading: boolean }

/** The number of items at the head of the list, for as long as chips take its place in the filter bar. */
export function ProductCount({ productCount, filterList, isProductLoading }: Props) {
  if (isProductLoading || quickFiltersOnOffer(filterList).length === 0) return null
  return (
    <View style={styles.row}>
      <Text variant="title9">
        {productCount ? `${productCount} ${pluralize({ count: productCount, word: 'Item' })} available` : ''}
      </Text>
      <Divider backgroundColor={LegacyColors.GREY[400]} style={styles.rule} />
    </View>
  )
}

const styles = tokenStyles({
  row: {
    height: '$5',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginHorizontal: '$4',
    marginBottom: '$2',
  },
  rule: { flex: 1 },
})
