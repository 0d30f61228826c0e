import { useEffect, useState } from 'react'
import { ToastService, ToastType } from '@/components/toast/ToastService'
import { NativeEventListener } from '@/core/host/events'
import { host } from '@/core/host/host'
import { inTime, wait } from '@/core/utils/timing'
import { LoginAnalytics } from '../analytics/signInEvents'
import { handOff } from '../data/handOff'

/** Tells nobody of a text that it can't read: what a sign-in gives is secret. */
function read(text: string | undefined): any {
  try {
    return JSON.parse(text ?? '')
  } catch {
    return text
  }
}

/** Offers the host's Truecaller sign-in while `isEnabled`. Where it fails, the phone number is left. */
export function useTruecaller(isEnabled: boolean) {
  const [isBusy, setIsBusy] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    if (!isEnabled || host.platform !== 'android') return
    // Who has gone back may be signing in with a phone number by the time that an answer comes.
    let isWanted = true
    let stopListening = () => {}

    /** The customer may take their time over the sheet. Only what the host asks for after it has to come in time. */
    function signIn() {
      const answer = host.signInWithTruecaller()
      const answerInTime = new Promise<string | undefined>((resolve) => {
        stopListening = NativeEventListener.trueCallerBottomSheetClosed((isAsking) => {
          if (isAsking !== true) return
          setIsBusy(true)
          resolve(inTime(answer))
        })
      })
      return Promise.race([answer, answerInTime]).finally(stopListening)
    }

    async function truecallerHandler() {
      LoginAnalytics.popupViewed()
      try {
        const text = await signIn()
        if (!isWanted) return
        const answer = read(text)
        if (text && answer) {
          LoginAnalytics.onTruecallerLogin(answer.data)
          handOff.byTruecaller(text)
        }
        setIsBusy(false)
      } catch (error) {
        if (!isWanted) return
        setHasFailed(true)
        setIsBusy(false)
        if (!(error as Error | undefined)?.message) return
        await wait(800)
        if (!isWanted) return
        ToastService.showToast('Truecaller Login Failed!\n Please Try Via Phone No', {
          type: ToastType.androidToast,
          state: 'error',
        })
      }
    }
    void truecallerHandler()
    return () => {
      isWanted = false
      stopListening()
    }
  }, [isEnabled])

  return { isBusy, hasFailed }
}
