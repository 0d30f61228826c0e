import { useEffect, useState } from 'react'
import { LifecycleState, useHostLifecycle } from '../host/events'
import { getPlatformValues } from '../launch/PlatformValues'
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
  const [hostScreen] = useState(() => getPlatformValues().getValue('instanceHashCode'))
  useEffect(identify, [])
  useHostLifecycle(hostScreen, (state) => {
    if (state === LifecycleState.onAppear) identify()
  })
}
