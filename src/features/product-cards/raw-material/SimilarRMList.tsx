import { FlatList, StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { RMDetails } from '@/shop/product/records'
import { SimilarRMItem } from './SimilarRMItem'

export function SimilarRMList({ similarRMs }: Pick<RMDetails, 'similarRMs'>) {
  if (!similarRMs) return null
  return (
    <View style={styles.list}>
      {!!similarRMs.title && <PlainText style={Typography.title6}>{similarRMs.title}</PlainText>}
      <FlatList
        horizontal
        data={similarRMs.products}
        keyExtractor={({ rmDetails }, index) => rmDetails?.productId ?? String(index)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rail}
        renderItem={({ item }) => <SimilarRMItem rmDetails={item.rmDetails} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ list: { marginTop: 12, gap: 8 }, rail: { gap: 12 } })
