/*
 * Draws one cut as two centred lines, its title above its measure. When it is out of stock, the
 * title changes to grey and to another font family, while the measure looks the same in both
 * cases.
 */
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'

type Props = { title: string; subtitle: string; isOutOfStock?: boolean }

export const RMMeasureBox = ({ title, subtitle, isOutOfStock = false }: Props) => (
  <View style={styles.column}>
    <PlainText
      style={[
        Typography.title10,
        isOutOfStock ? [styles.outOfStock, Typography.textGrey] : Typography.textDarkGrey,
      ]}
    >
      {title}
    </PlainText>
    <PlainText style={[Typography.text3, Typography.textGrey]}>{subtitle}</PlainText>
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  outOfStock: { fontFamily: 'lato-medium' },
})
