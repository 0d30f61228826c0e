import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { ProductList } from './ProductList'
import { SelectedProduct } from './SelectedProduct'
import { type GiftLaunch, GiftLaunchContext, type GiftRoutes } from './state/GiftLaunch'

const Stack = createNativeStackNavigator<GiftRoutes>()

/** Lets the customer pick a free gift. The host opens it alone, so it has a stack of its own. */
export default function ComplimentaryProductPage(launch: GiftLaunch) {
  return (
    <GiftLaunchContext value={launch}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="ProductList"
            component={ProductList}
            initialParams={{ previousPageSource: launch.previousPageSource }}
          />
          <Stack.Screen name="SelectedProduct" component={SelectedProduct} />
        </Stack.Navigator>
      </NavigationContainer>
    </GiftLaunchContext>
  )
}
