import { QueryClientProvider } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { HostScreen } from '@/core/screens/HostScreen'
import { useSetPlatformValues } from '@/core/launch/useSetPlatformValues'
import { useBackHandler } from '@/core/navigation/useBackHandler'
import { SentryService, useSentry } from '@/core/reporting/SentryService'
import { queryClient } from '@/core/requests/queryClient'
import { withoutNulls } from '@/core/utils/parsing'
import { keepTraces } from './customerTraces'
import { getPage } from './getPage'

SentryService.init()

export function App(props: LaunchProperties) {
  const launch: LaunchProperties = withoutNulls(props)
  useSetPlatformValues(launch)
  useState(keepTraces)
  useBackHandler()
  useSentry()

  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <QueryClientProvider client={queryClient}>
          <HostScreen hashCode={launch.hashCode}>
            <Suspense>{getPage({ ...launch, pageName: pageNameOf(launch) })}</Suspense>
          </HostScreen>
        </QueryClientProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const pageNameOf = ({ pageName, Page, data }: LaunchProperties) => pageName || Page || data.Page

const styles = StyleSheet.create({ root: { flex: 1 } })
