import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useLayoutEffect, useState } from 'react'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { LifecycleState, useHostLifecycle } from '@/core/host/events'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { NavigationService, type StackRoutes } from '@/core/navigation/NavigationService'
import { navigationIntegration } from '@/core/reporting/SentryService'
import { useNativeCartReload } from '@/shop/navigation/useNativeCartReload'
import { routes } from './routes'

const pageError = (tryAgain: () => void) => <ErrorScreen refetch={tryAgain} />

const Stack = createNativeStackNavigator()

export function AppNavigation({ initialProps }: { initialProps: LaunchProperties }) {
  const [stack] = useState(() => createNavigationContainerRef<StackRoutes>())
  const { hashCode, pageName } = initialProps
  const queryClient = useQueryClient()
  const [firstRoute] = useState(() => {
    const route = routes.find(({ name }) => name === pageName) ?? routes[0]!
    route.prefetch?.(queryClient, initialProps)
    return route.name
  })

  useNativeCartReload(initialProps)
  useEffect(() => {
    NavigationService.ref = stack
  }, [stack])
  useLayoutEffect(
    () => () => {
      if (NavigationService.ref === stack) NavigationService.ref = null
    },
    [stack],
  )
  useHostLifecycle(hashCode, (state) => {
    if (state === LifecycleState.onAppear) NavigationService.ref = stack
  })

  return (
    <NavigationContainer
      ref={stack}
      documentTitle={{ enabled: false }}
      onReady={() => navigationIntegration.registerNavigationContainer(stack)}
    >
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ErrorBoundary fallback={pageError}>{children}</ErrorBoundary>}
      >
        {routes.map(({ name, getComponent }) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            initialParams={name === pageName ? { ...initialProps } : {}}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
