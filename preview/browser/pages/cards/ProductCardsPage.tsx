import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { color } from '@/components/tokens/color'
import { type AddOnSheetHandle, AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import { AddOnWrapper } from '@/features/product-cards/add-ons/sheet/AddOnBottomSheet'
import { ProductTile } from '@/features/product-cards/tiles/ProductTile'
import { OrvantaProvider } from '@/shop/membership/OrvantaProvider'
import { memberIcons } from '../../../grocer/catalogue/records'
import { rows } from './rows'

/** The cards of a listing in all their forms, with everything a product can have and with nothing. */
export function ProductCardsPage({ route }: { route: { params?: { form?: string } } }) {
  const [form, setForm] = useState(route.params?.form ?? 'full')
  const addOns = useRef<AddOnSheetHandle>(null)
  return (
    <View style={styles.page}>
      <View style={styles.forms}>
        {Object.keys(rows).map((name) => (
          <FilterChip key={name} label={name} isSelected={name === form} onPress={() => setForm(name)} />
        ))}
      </View>
      <OrvantaProvider orvantaDetails={{ icons: memberIcons }}>
        <AddonProvider addOnRef={addOns}>
          <ScrollView key={form}>
            {rows[form]?.map((item, index) => (
              <ProductTile
                key={index}
                item={item}
                index={index}
                viewType={form === 'compact' ? 'CONDENSED' : undefined}
                isVLPEnabled
                isVLPAddonEnabled
              />
            ))}
          </ScrollView>
          <AddOnWrapper />
        </AddonProvider>
      </OrvantaProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  forms: { flexDirection: 'row', gap: 8, padding: 12 },
})
