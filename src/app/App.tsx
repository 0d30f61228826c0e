import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { Suspense } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'
import { StyleProvider } from '@/components/StyleProvider'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { useSetPlatformValues } from '@/core/launch/useSetPlatformValues'
import { useBackHandler } from '@/core/navigation/useBackHandler'
import { SentryService } from '@/core/reporting/SentryService'
import { useSentry } from '@/core/reporting/useSentry'
import { getPage } from './getPage'

SentryService.init()
enableScreens()
const queryClient = new QueryClient()

export function App(launch: LaunchProperties) {
  useSetPlatformValues(launch)
  useBackHandler()
  useSentry()

  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <QueryClientProvider client={queryClient}>
          <StyleProvider>
            <Suspense>{getPage({ ...launch, pageName: pageNameOf(launch) })}</Suspense>
          </StyleProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const pageNameOf = ({ pageName, Page, data }: LaunchProperties) => pageName ?? (Page || data.Page)

const styles = StyleSheet.create({ root: { flex: 1 } })
