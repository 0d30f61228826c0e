import { StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { sideways } from '@/components/tokens/commonStyles'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import type { VLPSection } from '../../data/records'
import { SmallCompactTile } from './SmallCompactTile'

/** A section's products as small tiles in a row. They count as seen while their section is in view as well. */
export const HorizontalProductList = ({ section }: { section: VLPSection }) => (
  <View style={styles.row} testID="horizontal-product-list">
    <BrenmarList
      horizontal
      data={section.variants}
      keyExtractor={({ variantId }, index) => `${index}-${variantId}`}
      renderItem={({ item, index }) => (
        <ErrorBoundary subject={item}>
          <SmallCompactTile variant={item} index={index} section={section} />
        </ErrorBoundary>
      )}
      viewabilityConfig={viewabilityConfig}
      ItemSeparatorComponent={Gap}
      showsHorizontalScrollIndicator={false}
      style={sideways}
      contentContainerStyle={styles.tiles}
    />
  </View>
)

const viewabilityConfig = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 }

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  row: { paddingBottom: 15 },
  tiles: { paddingHorizontal: 12 },
  gap: { width: 12 },
})
