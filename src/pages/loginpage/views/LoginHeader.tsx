import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BrandLogo } from '@/components/brand-logo/BrandLogo'
import { BackButton } from '@/components/header/BackButton'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { createPressGate } from '@/core/utils/timing'
import { LoginAnalytics } from '../analytics/signInEvents'
import { handOff } from '../data/handOff'

type Props = { showSkip?: boolean; onSkip?: () => void; onBackPress?: () => void }

export function LoginHeader({ showSkip = true, onSkip, onBackPress }: Props) {
  const { top } = useSafeAreaInsets()
  const [isFirstPress] = useState(createPressGate)

  function skip() {
    if (!isFirstPress()) return
    onSkip?.()
    handOff.skipped()
    LoginAnalytics.onClick('signinskip')
  }
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.row}>
        <BackButton iconColor={color.heartyRed} onPress={onBackPress} />
        {showSkip && (
          <Pressable role="button" hitSlop={5} onPress={skip}>
            <Text variant="title8" color="$heartyRed">
              SKIP
            </Text>
          </Pressable>
        )}
      </View>
      <BrandLogo width={150} height={60} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
