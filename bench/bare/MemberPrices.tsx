import { Image } from 'expo-image'
import { Text, View } from 'react-native'
import type { BareCell } from './cells'
import { styles } from './styles'

export const MemberPrices = ({ cell }: { cell: BareCell }) => (
  <View style={styles.memberPrices}>
    <View>
      <View style={styles.line}>
        <Image source={sign('badge')} contentFit="contain" style={styles.badge} />
        <Text style={styles.label}>Get it For</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.chip}>
          <Text style={styles.memberPrice}>{cell.memberPrice}</Text>
          <Image source={sign('lock')} contentFit="contain" style={styles.lock} />
          <View style={styles.light} />
        </View>
        <Image source={sign('chevron')} contentFit="contain" style={styles.chevron} />
      </View>
    </View>
    <View style={styles.divider} />
    <View>
      <Text style={styles.label}>Regular Price</Text>
      <Text style={styles.price}>
        {cell.price}
        {cell.struckPrice ? <Text style={styles.smallStruck}> {cell.struckPrice}</Text> : null}
      </Text>
      {cell.percentage ? <Text style={styles.smallPercentage}>{cell.percentage}</Text> : null}
    </View>
  </View>
)

const sign = (name: string) => `/grocer/-/pictures/sign/${name}.svg`
