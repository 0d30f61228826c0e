import { Pressable, View } from 'react-native'
import { BrandLogo } from '@/components/brand-logo/BrandLogo'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'

export const SHEET_HEIGHT = 227

type Props = { description?: string; onPress: () => void }

export const OnboardingBottomsheetComponent = ({ description, onPress }: Props) => (
  <View style={styles.sheet}>
    <View style={styles.row}>
      <Text variant="title7">Welcome to</Text>
      <BrandLogo width={43} height={18} />
    </View>
    <Text variant="title2" style={styles.description}>
      {description}
    </Text>
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text variant="title6" color="$white">
        Get Started
      </Text>
    </Pressable>
  </View>
)

const styles = tokenStyles({
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    minHeight: SHEET_HEIGHT,
    padding: '$4',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '$white',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$2' },
  description: { minHeight: 76, marginTop: '$2' },
  button: {
    height: 54,
    marginTop: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$12',
    backgroundColor: '$heartyRed',
  },
})
