/*
 * Closes the page with two fixed lines of text and a signature that sets the brand logo beside its
 * words. It takes no props and keeps no state, so it looks the same whatever order the page shows.
 */
import { View } from 'react-native'
import { BrandLogo } from '@/components/brand-logo/BrandLogo'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'

export const PageFooter = () => (
  <View testID="orderFooterContent" style={styles.footer}>
    <Text style={styles.line}>Cut this morning,</Text>
    <Text style={styles.line}>yours tonight 🍗🐟🥚</Text>
    <View style={styles.signature}>
      <Text variant="title9" color="$grey2">
        Brenmarly Yours,
      </Text>
      <BrandLogo width={90} height={36} />
    </View>
  </View>
)

const styles = tokenStyles({
  footer: { paddingVertical: 90, paddingHorizontal: '$4' },
  line: { fontFamily: '$black', fontSize: 32, lineHeight: 40, color: '$grey3' },
  signature: { flexDirection: 'row', alignItems: 'center', gap: '$2', marginTop: '$4' },
})
