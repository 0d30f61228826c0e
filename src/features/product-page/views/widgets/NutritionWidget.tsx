import { ScrollView, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { AppConstants } from '@/core/utils/CommonConstants'
import { horizontalScale } from '@/core/utils/screen'
import type { Nutrient, WidgetsMap } from '../../data/records'

export function NutritionWidget({ record = {} }: { record?: WidgetsMap['nutritionalInfo'] }) {
  const { header, nutritionalInfo: nutrients = [] } = record
  const isFew = nutrients.length === 2 || nutrients.length === 3
  return (
    <View style={[styles.box, isFew && styles.narrowInset]} testID="nutritionWidget">
      <Text variant="title11" lineHeight={13.5} color="$smokeyGreyDark" textAlign="center">
        {header}
      </Text>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[
          styles.nutrients,
          { justifyContent: nutrients.length === 1 ? 'center' : isFew ? 'space-around' : 'space-between' },
        ]}
      >
        {nutrients.map((nutrient, index) => (
          <NutrientCircle key={index} {...nutrient} />
        ))}
      </ScrollView>
    </View>
  )
}

const NutrientCircle = ({ nutrientVal, uom, nutrientType }: Nutrient) => (
  <View style={styles.nutrient}>
    <View style={styles.circle}>
      <Svg width={DIAMETER} height={DIAMETER} viewBox="0 0 56 56" style={styles.ring}>
        <Circle cx={28} cy={28} r={25} fill={color.yolkYellow5} stroke={color.yolkYellow2} strokeWidth={4} />
      </Svg>
      <Text variant="title10" lineHeight={16.2} color="$smokeyGreyDark">
        {nutrientVal}
      </Text>
      <Text variant="title11" lineHeight={13.5} color="$smokeyGreyDark" style={styles.unit}>
        {uom}
      </Text>
    </View>
    <Text variant="text3" lineHeight={13.5} color="$smokeyGreyDark">
      {nutrientType}
    </Text>
  </View>
)

const DIAMETER = horizontalScale(56, false)

const styles = tokenStyles({
  box: {
    gap: '$4',
    marginHorizontal: AppConstants.pagePadding,
    paddingVertical: '$3',
    paddingHorizontal: 22,
    borderRadius: '$12',
    borderWidth: 1,
    borderColor: '$grey5',
    backgroundColor: '$grey6',
  },
  narrowInset: { paddingHorizontal: 10 },
  nutrients: { flexGrow: 1 },
  nutrient: { alignItems: 'center', gap: 6 },
  circle: { width: DIAMETER, height: DIAMETER, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  unit: { marginTop: -1.5 },
})
