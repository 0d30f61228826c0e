import { useEffect } from 'react'
import { getPlatformValues } from '../launch/PlatformValues'
import { useOnAppear } from '../launch/useScreenLifecycle'
import { reporter } from './reporter'

function identify() {
  const { authToken: _, ...context } = getPlatformValues().getAllValues()
  reporter.identify({
    environment: context.env === 'QA' ? 'development' : 'production',
    userId: getPlatformValues().getCutomerKey(),
    context,
  })
}

/** Tells the reports who and where the customer is, anew whenever their host screen shows again. */
export function useSentry() {
  useEffect(identify, [])
  useOnAppear(identify)
}
