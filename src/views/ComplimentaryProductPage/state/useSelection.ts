import { useMutation, useQuery } from '@tanstack/react-query'
import { host } from '@/core/host/host'
import { saysAnything } from '@/core/utils/parsing'
import { changeCart, refreshCart } from '@/shop/cart/cart'
import {
  addGiveawayProductToCartQuery,
  giveawayProductCollectionQuery,
  onGiveawayProductAddedToCartQuery,
} from '../data/giftQueries'
import type { Offer } from '../data/records'
import { useGiftLaunch } from './GiftLaunch'

/** The gifts on offer, and the way of one of them into the cart. */
export function useSelection() {
  const { authToken, customerKey, hubId, kmlId, baseUrls } = useGiftLaunch().APP_DATA
  const promotionUrl = baseUrls?.PROMOTION_BFF_BASE_URL ?? ''
  const headers = { customerKey, source: host.platform, hubId, page: 'selection' }

  const offers = useQuery(giveawayProductCollectionQuery(promotionUrl, { ...headers, kmlId }))
  const answer = offers.data?.data
  const selection = saysAnything(answer) ? answer : undefined

  const addToCart = (offer: Offer) =>
    addGiveawayProductToCartQuery({
      baseUrl: baseUrls?.CART_BASE_URL ?? '',
      headers: {
        token: authToken,
        source: host.platform,
        customerkey: customerKey,
        hubid: hubId,
        kmlid: kmlId,
      },
      payload: {
        hub_id: hubId,
        product_id: offer.productId,
        customer_key: customerKey,
        quantity: 1,
        product_type: 'giveaway',
        is_auto_added: false,
        give_away_lever: selection?.leverId,
        page: 'selection',
      },
    })

  const notifyPromotionOnAddToCart = ({ productId, productImage, productTitle, mrp, tag, grammage }: Offer) =>
    onGiveawayProductAddedToCartQuery({
      baseUrl: promotionUrl,
      headers,
      query: { leverType: 'giveaway' },
      payload: {
        identifierId: productId,
        leverId: selection?.leverId,
        identifierImage: productImage,
        productTitle,
        mrp,
        tag,
        grammage,
      },
    })

  const choice = useMutation({
    mutationFn: async (offer: Offer) => {
      const answer = await changeCart(async () => ({ status: 'success', data: await addToCart(offer) }))
      void refreshCart()
      if (answer.status === 'error' || !saysAnything(answer.data)) {
        throw new Error('The cart confirmed no gift')
      }
      const { data } = await notifyPromotionOnAddToCart(offer)
      if (!data || !saysAnything(data.benefits?.product))
        throw new Error('The promotion service confirmed no gift')
      return data
    },
  })

  return {
    selection,
    isLoading: offers.isPending,
    choice,
  }
}
