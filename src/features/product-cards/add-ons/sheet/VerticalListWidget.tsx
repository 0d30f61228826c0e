import { StyleSheet, View } from 'react-native'
import Divider from '@/components/divider/Divider'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { VerticalList } from '@/components/vertical-list/VerticalList'
import type { OfferedAssociation } from '../data/addOnLayout'
import { AssociateItem } from './AssociateItem'

export const VerticalListWidget = ({ associatedData, associatedVariant }: OfferedAssociation) => (
  <View style={styles.frame}>
    <PlainText style={Typography.title6}>{associatedData.associationTitle}</PlainText>
    <VerticalList
      isCollapsible
      data={associatedVariant}
      keyExtractor={({ item, index }) => item.products?.[0]?.variantId ?? index}
      renderItem={({ item, index }) => <AssociateItem associatedVariant={item} index={index} />}
      Divider={<Divider style={styles.divider} />}
      containerStyle={styles.card}
    />
  </View>
)

const styles = StyleSheet.create({
  frame: { margin: 16, gap: 12 },
  card: { borderRadius: 12, backgroundColor: LegacyColors.WHITE },
  divider: { marginHorizontal: 10 },
})
