import { usePage } from '@/framework/tracking/usePage'
import { useScreen } from '@/framework/tracking/useScreen'
import { OrvantaProvider, useOrvanta } from '@/shop/membership/OrvantaProvider'
import { viewedProduct } from './analytics/pdpEvents'
import { usePdp } from './state/usePdp'
import { PdpContainer } from './views/PdpContainer'
import { SkeletonScreen } from './views/SkeletonScreen'

type PdpProps = { route: { params?: { productId?: string | number } } }

/** The route "Productpage": one product. */
export function PDPPage(pageProps: PdpProps) {
  const { renderScreen } = usePage({
    pageName: 'Productpage',
    pageProps,
    decider: () => 'pdp',
    screenFactory: ({ props }) => <PdpScreen productId={String(props.route.params?.productId ?? '')} />,
  })
  return renderScreen()
}

function PdpScreen({ productId }: { productId: string }) {
  const product = usePdp({ productId })
  return (
    <OrvantaProvider orvantaDetails={product.orvantaDetails}>
      <Product productId={productId} {...product} />
    </OrvantaProvider>
  )
}

type ProductProps = { productId: string } & ReturnType<typeof usePdp>

function Product({ productId, apiState, widgets, widgetsMap, retry }: ProductProps) {
  const { isOrvantaMember } = useOrvanta()
  useScreen({
    screenName: 'Fns_PDP',
    screenApiState: apiState,
    referrerScreenInfoNative: productId,
    screenInfo: { productId },
    baseContextValues: { product: viewedProduct(productId, widgetsMap, isOrvantaMember) },
  })
  return apiState === 'loading' ? (
    <SkeletonScreen />
  ) : (
    <PdpContainer productId={productId} widgets={widgets} widgetsMap={widgetsMap} retry={retry} />
  )
}
