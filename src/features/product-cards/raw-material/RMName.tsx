/*
 * Shows the name of a raw material with its other names beside it, and a short description below
 * if there is one.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { RMDetails } from '@/shop/product/records'
import { aliasText } from './aliasText'

export const RMName = ({ merchandiseName, alias, shortDescription }: RMDetails) => (
  <View>
    <View style={styles.row}>
      <PlainText style={[Typography.title6, styles.name]} numberOfLines={1}>
        {merchandiseName}
      </PlainText>
      <PlainText style={[Typography.title12, styles.alias]} numberOfLines={1}>
        {aliasText(alias)}
      </PlainText>
    </View>
    {!!shortDescription && (
      <PlainText style={[Typography.title12, Typography.textGrey]}>{shortDescription}</PlainText>
    )}
  </View>
)

/**
 * The name takes its space first, up to 75%, and the alias gets the rest. In a row 300 wide, a
 * long name stops at 225, and after the gap of 4 the alias has 71 before it is cut off.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  name: { flexShrink: 0, maxWidth: '75%' },
  alias: { flex: 1, color: LegacyColors.SMOKEY_GREY_LIGHT },
})
