/*
 * Offers a choice of free gifts and confirms the one picked. Up to four jar products become offers
 * once, when the module loads, and both routes read that same list, so a picked gift comes back
 * just as it was shown. The choice itself is not stored.
 */
import { products } from '../catalogue/products'
import { pictureUrl, posterUrl, signUrl } from '../pictures/picture'
import type { Product } from '../catalogue/types'
import type { Routes } from '../types'

const gifts = products.filter(({ drawing }) => drawing === 'jar').slice(0, 4)

/**
 * The place in the list decides the extras: the first is tagged, the second brings the chef's
 * message, and the last is marked out of stock, which is index 3 when there are four gifts.
 */
const offer = (product: Product, index: number) => {
  const { id } = product
  return {
    productId: id,
    productTitle: product.name,
    productImage: pictureUrl(product.drawing, id),
    mrp: product.basePrice,
    tag: index === 0 ? 'Most loved' : '',
    grammage: `${product.grams} g`,
    categoryId: product.categories[0],
    priceText: 'free',
    oos: index === gifts.length - 1,
    ...(index === 1 && {
      message: 'A spoon of this, and dinner cooks itself',
      chefsName: 'Chef Meera',
      chefsImage: posterUrl('chef'),
    }),
  }
}

const offers = gifts.map(offer)

const texts = {
  name: 'Welcome gift',
  backgroundImage: posterUrl('gift'),
  icon: signUrl('gift'),
}

export const promotion: Routes = {
  'GET /promotion-bff/v1/selection/benefits': () => ({
    data: {
      leverId: 'welcome-gift',
      theme: {
        ...texts,
        mainText: '"<b>Pick your free gift</b>"',
        subText: '"It comes along with your first order"',
        cta: 'Choose',
        errorMessage: 'All gone',
      },
      benefits: { products: offers },
    },
  }),
  'POST /promotion-bff/v1/selection/stamp': ({ body }) => {
    // String lets a numeric identifierId match as well. The id must be among the offers, since
    // taking fields out of undefined throws.
    const { productId, productTitle, productImage, mrp, tag, grammage } = offers.find(
      (offer) => offer.productId === String(body.identifierId),
    )!
    return {
      data: {
        theme: {
          ...texts,
          mainText: '"<b>Your gift is in the cart</b>"',
          subText: '"Now add what you came for"',
          shoppingCtaText: 'Continue shopping',
          changeCtaText: 'Change gift',
        },
        benefits: { product: { productId, productTitle, productImage, mrp, tag, grammage, price: 0 } },
      },
    }
  },
}
