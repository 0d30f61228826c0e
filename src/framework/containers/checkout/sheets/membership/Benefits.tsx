import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import type { Plan } from './plans'

export const Benefits = ({ benefits }: { benefits: NonNullable<Plan['benefits']> }) => (
  <View>
    {benefits.map(({ id, icon, title }, index) => (
      <View key={id ?? index} style={[styles.row, index > 0 && styles.ruled]}>
        <Picture source={icon} contentFit="contain" style={styles.icon} />
        <Text variant="title9" color="$white" flex={1}>
          {title}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 40, paddingVertical: 8 },
  ruled: { borderTopWidth: 0.5, borderColor: '#fbf5c380' },
  icon: { width: 24, height: 24 },
})
