import { FlashList } from '@shopify/flash-list'
import { useEffect, useState } from 'react'
import { ScrollView, Text, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { BackArrow, Filter, Search } from '@/components/icons/icons'
import { ask } from './ask'
import { Cell } from './Cell'
import { type BareCell, cellOf } from './cells'
import { styles } from './styles'

const service = 'DiscoveryBFF'

/** Asks for what the shop's listing asks for: the cart, where the category belongs, then its filters and products. */
async function load(categoryId: string | null) {
  void ask({ service: 'Cart', method: 'GET', path: '/external/v2/carts?customer_key=customer-1' })
  await ask({ service: 'L2', method: 'GET', path: '/api/homepage/category/tree?hub_id=4' })
  const [attributes, listing] = await Promise.all([
    ask({ service, method: 'GET', path: `/api/v1/filter/attributes?catId=${categoryId}` }),
    ask({ service, method: 'POST', path: `/api/v1/filter?cat_id=${categoryId}`, body: {} }),
  ])
  const options = attributes.data.default.flatMap(({ subAttributes }: any) => subAttributes)
  return {
    chips: options.flatMap((option: any) => (option.isQuickFilter ? [option.quickFilterLabel] : [])),
    cells: listing.data.products.data.map(({ products: [variant] }: any) => cellOf(variant)),
  }
}

type Shown = { chips: string[]; cells: BareCell[] }

/** Draws as far ahead as the shop's list, and like it only once the first screen is there. */
export function Listing({ categoryId }: { categoryId: string | null }) {
  const [{ chips, cells }, setShown] = useState<Partial<Shown>>({})
  const [isFirstScreenDrawn, setIsFirstScreenDrawn] = useState(false)
  useEffect(() => void load(categoryId).then(setShown), [categoryId])

  return (
    <View style={styles.page}>
      <View style={styles.toolbar}>
        <BackArrow />
        <Search />
      </View>
      <View style={styles.filters}>{chips ? <Filters chips={chips} /> : <FilterSkeleton />}</View>
      {cells ? (
        <FlashList
          data={cells}
          drawDistance={isFirstScreenDrawn ? 500 : 0}
          onLoad={() => requestIdleCallback(() => setIsFirstScreenDrawn(true))}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Cell cell={item} />}
          ListHeaderComponent={<Text style={styles.items}>{cells.length} Items available</Text>}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      ) : (
        <Skeleton />
      )}
    </View>
  )
}

const Filters = ({ chips }: { chips: string[] }) => (
  <>
    <View style={[styles.filter, styles.filterButton]}>
      <Filter size={18} />
      <Text style={styles.filterName}>Filters</Text>
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {chips.map((label) => (
        <View key={label} style={styles.filter}>
          <Svg width={16} height={16} viewBox="0 0 16 16">
            <Path d="M9.5 1L3 9H7L6.5 15L13 7H9Z" fill="#FFB200" />
          </Svg>
          <Text style={styles.filterName}>{label}</Text>
        </View>
      ))}
    </ScrollView>
  </>
)

const FilterSkeleton = () => (
  <View style={[styles.chips, styles.pulsing]}>
    <View style={[styles.block, styles.filterBlock]} />
    <View style={[styles.block, styles.filterBlock]} />
    <View style={[styles.block, styles.filterBlock]} />
  </View>
)

const Skeleton = () => (
  <View style={[styles.skeleton, styles.pulsing]}>
    {[1, 2, 3, 4].map((card) => (
      <View key={card}>
        <View style={[styles.block, styles.pictureBlock]} />
        <View style={[styles.block, styles.line1]} />
        <View style={[styles.block, styles.line2]} />
        <View style={[styles.block, styles.line3]} />
        <View style={styles.foot}>
          <View style={[styles.block, styles.priceBlock]} />
          <View style={[styles.block, styles.buttonBlock]} />
        </View>
      </View>
    ))}
  </View>
)
