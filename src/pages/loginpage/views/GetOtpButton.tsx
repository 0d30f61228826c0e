import { useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { useOnKeyboard } from '@/components/keyboard/useKeyboard'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { host } from '@/core/host/host'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { NavigationModule } from '@/shop/navigation/NavigationModule'

type Props = { isButtonActive: boolean; isLoading: boolean; getOtp: () => void }

/** Rests above the keyboard. */
export function GetOtpButton({ isButtonActive, isLoading, getOtp }: Props) {
  const [bottom, setBottom] = useState(40)
  useOnKeyboard((height) => setBottom(height + 18))
  // Android measures its keyboard from the top of the navigation bar, which the page may reach under.
  const insets = useSafeAreaInsets()
  const navigationBar = host.platform === 'android' ? insets.bottom : 0
  return (
    <View style={[styles.block, { bottom: bottom + navigationBar }]}>
      <Button
        text="Get OTP"
        size="large"
        state={isLoading ? 'loading' : isButtonActive ? 'default' : 'disabled'}
        onPress={getOtp}
      />
      <Text variant="text3" textAlign="center" color="$grey1">
        {' By logging in, you agree to our '}
        <Link
          words="Terms & Conditions"
          title="Terms and Conditions"
          url={CommonConstants.termsConditionUrl}
        />
        {' and '}
        <Link words="Privacy Policy" title="Privacy Policy" url={CommonConstants.privacyPolicyUrl} />
      </Text>
    </View>
  )
}

const Link = ({ words, ...page }: { words: string; title: string; url: string }) => (
  <Text
    role="link"
    variant="text3"
    color="$heartyRed"
    onPress={() => NavigationModule.navigateToWebViewWithUrl(page)}
  >
    {words}
  </Text>
)

const styles = tokenStyles({
  block: { position: 'absolute', left: 0, right: 0, height: 74, gap: '$1', paddingHorizontal: '$4' },
})
