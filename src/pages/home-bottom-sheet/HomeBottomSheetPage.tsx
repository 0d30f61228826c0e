import { useEffect } from 'react'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { host } from '@/core/host/host'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { usePage } from '@/framework/tracking/usePage'
import { BrenmarCreditScreen } from './BrenmarCreditScreen'
import { readModel } from './model'
import { UserSignalScreen } from './questionnaire/UserSignalScreen'

/** The sheets over the host's home page. A model that asks for none of them, or can't be drawn, closes the view at once. */
export function HomeBottomSheetPage(launch: LaunchProperties) {
  const { renderScreen } = usePage({
    pageName: 'homepage',
    pageProps: launch,
    decider: ({ props }) => (props.bottomSheet ? readModel(props.bottomSheet) : undefined),
    screenFactory({ value: model, props: { identifier, deepLink } }) {
      if (model?.usage === 'USER_MEAT_PREFERENCE') {
        return <UserSignalScreen model={model} identifier={identifier} isFromDeepLink={Boolean(deepLink)} />
      }
      if (model?.usage === 'SERVICE_RECOVERY') {
        return <BrenmarCreditScreen model={model} identifier={identifier} />
      }
      return <BottomSheetFallbackScreen identifier={identifier} />
    },
  })
  return (
    <ErrorBoundary fallback={() => <BottomSheetFallbackScreen identifier={launch.identifier} />}>
      {renderScreen()}
    </ErrorBoundary>
  )
}

function BottomSheetFallbackScreen({ identifier }: { identifier?: string }) {
  useEffect(() => host.closeHomeSheet({ identifier, isHomeRefreshed: false }), [identifier])
  return null
}
