import { productById } from '../catalogue/products'
import { pictureUrl, signUrl } from '../pictures/picture'
import type { Routes } from '../types'

const gifts = ['701110', '702110', '601110', '703130']

const offer = (id: string, index: number) => {
  const product = productById.get(id)!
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
  }
}

const texts = {
  name: 'Welcome gift',
  backgroundImage: pictureUrl('spices', 'gift-close'),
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
      benefits: { products: gifts.map(offer) },
    },
  }),
  'POST /promotion-bff/v1/selection/stamp': ({ body }) => {
    const { productId, productTitle, productImage, mrp, tag, grammage } = offer(
      String(body.identifierId),
      gifts.indexOf(String(body.identifierId)),
    )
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
