import { useEffect, useState } from 'react'
import { useABConfig } from '@/core/config/experiments'
import { RemoteConfig } from '@/core/config/RemoteConfig'

/** Whether customers may sign in through Truecaller: both a switch and an experiment decide. */
export function useTrueCallerFFandAbConfig() {
  const [showTruecallerFlow, setShowTruecallerFlow] = useState('')
  const experiment = useABConfig('Truecaller_new_onboarding_upfront_signup')
  useEffect(() => RemoteConfig.getValue(RemoteConfig.keys.truecaller_onboarding, setShowTruecallerFlow), [])
  return showTruecallerFlow === 'true' && experiment?.variant === 'upfront_signup'
}
