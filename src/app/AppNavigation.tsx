import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { navigationIntegration } from '@/core/reporting/SentryService'
import { useHostScreen } from '@/core/screens/HostScreen'
import { useNativeCartReload } from '@/shop/navigation/useNativeCartReload'
import { routes } from './routes'

const pageError = (tryAgain: () => void) => <ErrorScreen refetch={tryAgain} />

const Stack = createNativeStackNavigator()

export function AppNavigation({ initialProps }: { initialProps: LaunchProperties }) {
  const { stack } = useHostScreen()
  const { pageName } = initialProps
  const queryClient = useQueryClient()
  const [firstRoute] = useState(() => {
    const route = routes.find(({ name }) => name === pageName) ?? routes[0]!
    route.prefetch?.(queryClient, initialProps)
    return route.name
  })

  useNativeCartReload()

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
