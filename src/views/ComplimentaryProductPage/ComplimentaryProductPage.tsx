import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { host } from '@/core/host/host'
import { useIsOwnerHere } from '@/core/launch/customer'
import { ProductList } from './ProductList'
import { SelectedProduct } from './SelectedProduct'
import { type GiftLaunch, GiftLaunchContext, type GiftRoutes } from './state/GiftLaunch'
import { ErrorContainer } from './views/LoadingAndError'

const Stack = createNativeStackNavigator<GiftRoutes>()

/** Lets the customer pick a free gift. The host opens it alone, so it has a stack of its own. */
export default function ComplimentaryProductPage(launch: GiftLaunch) {
  const { identifier, previousPageSource } = launch
  const failure = () => (
    <ErrorContainer onClose={() => host.closeFreeGift({ identifier, previousPageSource })} />
  )
  if (!useIsOwnerHere()) return failure()
  return (
    <GiftLaunchContext value={launch}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <ErrorBoundary fallback={failure}>{children}</ErrorBoundary>}
        >
          <Stack.Screen name="ProductList" component={ProductList} initialParams={{ previousPageSource }} />
          <Stack.Screen name="SelectedProduct" component={SelectedProduct} />
        </Stack.Navigator>
      </NavigationContainer>
    </GiftLaunchContext>
  )
}
