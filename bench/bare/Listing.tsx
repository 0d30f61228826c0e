import { FlashList } from '@shopify/flash-list'
import { useEffect, useState } from 'react'
import { Text, View } from 'react-native'
import { ask } from './ask'
import { Cell } from './Cell'
import { type BareCell, cellOf } from './cells'
import { styles } from './styles'

const service = 'DiscoveryBFF'

/** Asks for what the shop's listing asks for: the cart, where the category belongs, then its filters and products. */
async function load(categoryId: string | null) {
  void ask({ service: 'Cart', method: 'GET', path: '/external/v2/carts?customer_key=customer-1' })
  await ask({ service: 'L2', method: 'GET', path: '/api/homepage/category/tree?hub_id=4' })
  void ask({ service, method: 'GET', path: `/api/v1/filter/attributes?catId=${categoryId}` })
  const answer = await ask({ service, method: 'POST', path: `/api/v1/filter?cat_id=${categoryId}`, body: {} })
  return answer.data.products.data.map(({ products: [variant] }: any) => cellOf(variant)) as BareCell[]
}

/** Draws as far ahead as the shop's list, and like it only once the first screen is there. */
export function Listing({ categoryId }: { categoryId: string | null }) {
  const [cells, setCells] = useState<BareCell[]>()
  const [isFirstScreenDrawn, setIsFirstScreenDrawn] = useState(false)
  useEffect(() => void load(categoryId).then(setCells), [categoryId])

  return (
    <View style={styles.page}>
      <View style={styles.toolbar}>
        <Text style={styles.title}>‹</Text>
        <Text style={styles.title}>Products</Text>
      </View>
      <View style={styles.filters}>
        <Text style={styles.filter}>Filters</Text>
        {cells && <Text style={styles.filter}>{cells.length} items</Text>}
      </View>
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

const Skeleton = () => (
  <View style={styles.skeleton}>
    {[1, 2, 3, 4].map((card) => (
      <View key={card}>
        <View style={[styles.block, styles.pictureBlock]} />
        <View style={styles.block} />
        <View style={styles.block} />
        <View style={[styles.block, styles.shortBlock]} />
      </View>
    ))}
  </View>
)
