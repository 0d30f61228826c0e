import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { color } from '@/components/tokens/color'
import { ProductTile } from '@/features/product-cards/tiles/ProductTile'
import { rows } from './rows'

/** The cards of a listing in all their forms, with everything a product can have and with nothing. */
export function ProductCardsPage({ route }: { route: { params?: { form?: string } } }) {
  const [form, setForm] = useState(route.params?.form ?? 'full')
  return (
    <View style={styles.page}>
      <View style={styles.forms}>
        {Object.keys(rows).map((name) => (
          <FilterChip key={name} label={name} isSelected={name === form} onPress={() => setForm(name)} />
        ))}
      </View>
      <ScrollView key={form}>
        {rows[form]?.map((item, index) => (
          <ProductTile
            key={index}
            item={item}
            index={index}
            viewType={form === 'compact' ? 'CONDENSED' : undefined}
            isVLPEnabled
          />
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  forms: { flexDirection: 'row', gap: 8, padding: 12 },
})
