/*
 * Draws a tinted row with a title, a subtitle and a button for adding the membership. The row and
 * its button get the same `onPress`, so a tap on the words does what the button does. It holds no
 * state; tracking and opening the plan are left to the handler that the parent passes in.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import type { BillWidget } from '../../models/bill'

/** What the membership would save on a line of the bill. */
export const AddOrvantaIngress = ({ widget, onPress }: { widget: BillWidget; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.row}>
    <View style={styles.words}>
      <Text variant="title10" color="$maroon2">
        {widget.title}
      </Text>
      <Text variant="text3" color="$maroon3">
        {widget.subTitle}
      </Text>
    </View>
    <Button
      testID="orvantaAddCta"
      size="small"
      gradient="orvanta"
      color="$yolkYellow4"
      text={widget.cta}
      buttonStyle={{ paddingHorizontal: 8 }}
      onPress={onPress}
    />
  </Pressable>
)

/**
 * `words` takes the width that the button leaves, so long texts wrap instead of pushing the button
 * out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 6,
    paddingLeft: 12,
    paddingRight: 8,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: color.orvantaBackground,
  },
  words: { flex: 1 },
})
