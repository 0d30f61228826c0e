import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { color } from '@/components/tokens/color'
import { underSheets } from '@/components/tokens/commonStyles'
import { type ColumnHandle, TrackedColumn } from '@/framework/tracking/column/TrackedColumn'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { CartToast } from '@/shop/cart-bar/CartToast'
import { PageName } from '@/shop/cart/couponNudges'
import type { PdpWidget, WidgetsMap } from '../data/records'
import { Masthead } from './masthead/Masthead'
import { PageTitle } from './PageTitle'
import { isDrawable } from './pdpWidgets'
import { PricingContainer } from './pricing/PricingContainer'
import { TrackedWidget } from './TrackedWidget'
import { WidgetRow } from './WidgetRow'

type Props = { productId: string; widgets?: PdpWidget[]; widgetsMap: WidgetsMap; retry: () => void }

/** The page of a product that has been loaded, or could not be. */
export const PdpContainer = withFrameworkContainer(({ productId, widgets, widgetsMap, retry }: Props) => {
  useContainer({ id: 'NA', type: 'NA', impressionType: 'blockImpressionEvent' })
  const scrollY = useSharedValue(0)
  const column = useRef<ColumnHandle>(null)
  const mastheadHeight = useSharedValue(352)
  const [isCartFilled, setIsCartFilled] = useState(false)

  const { header, masthead } = widgetsMap
  const [isPictureLoading, setIsPictureLoading] = useState(Boolean(masthead?.media?.images?.length))
  const product = { productId, productName: header?.merchandiseName }

  const mastheadRow = {
    key: 'masthead',
    content: (
      <TrackedWidget id="11" name="FnsPdpMasthead" product={{ ...product, productInteractionType: 'ATC' }}>
        <View onLayout={({ nativeEvent }) => mastheadHeight.set(nativeEvent.layout.height)}>
          <Masthead header={header} masthead={masthead} onFirstPicture={() => setIsPictureLoading(false)} />
        </View>
      </TrackedWidget>
    ),
  }
  const widgetRows = (widgets ?? [])
    .flatMap(({ type }, place) => (isDrawable(type) ? { type, key: `widget-${type}-${place}` } : []))
    .map(({ type, key }, place) => ({
      key,
      content: (
        <WidgetRow
          type={type}
          widgetsMap={widgetsMap}
          product={product}
          bringIntoSight={() => column.current?.bringIntoSight(key)}
          isFirst={place === 0}
        />
      ),
    }))
  const rows = [mastheadRow, ...widgetRows].map(({ key, content }) => ({
    key,
    content: <ErrorBoundary subject={widgetsMap}>{content}</ErrorBoundary>,
  }))

  return (
    <View style={styles.page}>
      <PageTitle
        title="Details"
        scrollY={scrollY}
        scrollThreshold={mastheadHeight}
        initialBackgroundColor="#F7F3EF"
      />
      <View style={styles.body}>
        {widgets ? (
          <TrackedColumn
            ref={column}
            rows={rows}
            firstRows={FIRST_ROWS}
            isFirstScreenLoading={isPictureLoading}
            scrollY={scrollY}
            showsVerticalScrollIndicator={false}
            style={styles.column}
          >
            <View style={{ height: isCartFilled ? ROOM_FOR_CART : ROOM }} />
          </TrackedColumn>
        ) : (
          <ErrorScreen refetch={retry} />
        )}
        <CartToast
          page={PageName.PDP}
          previousPageSourceInfo={-1}
          onCartValueChange={(products = []) => setIsCartFilled(products.length > 0)}
        />
      </View>
      <PricingContainer {...product} pricingInfo={widgetsMap.pricingInfo} />
    </View>
  )
})

/** What shows before the customer scrolls. */
const FIRST_ROWS = 4

/** White space below the last widget. */
const ROOM = 30
const ROOM_FOR_CART = 120

const styles = StyleSheet.create({
  page: { ...underSheets, flex: 1, backgroundColor: '#F7F3EF' },
  body: { flex: 1 },
  column: { backgroundColor: color.white },
})
