import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useQueryClient } from '@tanstack/react-query'
import { useId, useState } from 'react'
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
  // The first page asks ahead under the key that its route is going to have.
  const key = useId()
  const [initialState] = useState(() => {
    const route = routes.find(({ name }) => name === pageName) ?? routes[0]!
    route.prefetch?.(queryClient, initialProps, key)
    return { routes: [{ key, name: route.name }] }
  })

  useNativeCartReload()

  return (
    <NavigationContainer
      ref={stack}
      initialState={initialState}
      documentTitle={{ enabled: false }}
      onReady={() => navigationIntegration.registerNavigationContainer(stack)}
    >
      <Stack.Navigator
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
