import { useRef } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import type { PlayerHandle } from '@/components/media/usePlayback'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import type { Params } from '@/core/host/types'
import { NavigationService } from '@/core/navigation/NavigationService'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { screenWidth } from '@/core/utils/screen'
import { onGetStarted } from '@/pages/loginpage/analytics/signInEvents'
import { useTrueCallerFFandAbConfig } from '@/pages/loginpage/state/useTrueCallerFFandAbConfig'
import { OnboardingBottomsheetComponent } from './OnboardingBottomsheetComponent'
import { useOnboardingConfig } from './onboardingConfig'
import { VideoComponent } from './VideoComponent'

/** Greets who has not signed in. The videos lead to the login page, as the button does. */
export function OnboardingScreen() {
  const video = useRef<PlayerHandle>(null)
  const { videos, description } = useOnboardingConfig(screenWidth)
  const isTruecallerOffered = useTrueCallerFFandAbConfig()

  function openLogin(params: Params) {
    video.current?.pause()
    NavigationService.navigate({ name: ScreenNames.loginScreen, params })
  }
  function getStarted() {
    openLogin({ isTruecallerEnabled: isTruecallerOffered })
    onGetStarted()
  }
  const goOn = () =>
    openLogin({
      isButtonClicked: false,
      isTruecallerEnabled: isTruecallerOffered && host.platform === 'android',
    })

  return (
    <View style={styles.page}>
      <StatusBar />
      {videos.length > 0 && <VideoComponent ref={video} urls={videos} onEnd={goOn} />}
      <OnboardingBottomsheetComponent description={description} onPress={getStarted} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } })
