import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { GradientText } from '@/components/gradient-text/GradientText'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import type { Benefit } from '../types'

export const BenefitsItem = ({ item: { icon, title, subTitle } }: { item: Benefit }) => (
  <View style={styles.tile}>
    <View style={styles.row}>
      <Image source={icon} contentFit="contain" style={styles.icon} />
      <GradientText colors={['#F7EDB6', '#F6CB91', '#E2A663']}>
        <PlainText style={Typography.title6}>{title}</PlainText>
      </GradientText>
    </View>
    <PlainText style={[Typography.title12, Typography.textWhite]}>{subTitle}</PlainText>
  </View>
)

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    flexBasis: 0,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
    borderColor: LegacyColors.YELLOW[400],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 12 },
})
