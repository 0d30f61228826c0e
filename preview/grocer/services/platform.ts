/*
 * Serves the category tree, suggestions of what goes together with a product, and the wallet
 * balance. Tree and suggestions are worked out from the catalogue on each request; only the wallet
 * consults the shop, to tell a newly signed-in number from the others.
 */
import { categories, type Category } from '../catalogue/categories'
import { products, productById } from '../catalogue/products'
import { deliveryOf } from '../catalogue/records'
import type { Product } from '../catalogue/types'
import { pictureUrl } from '../pictures/picture'
import type { Shop } from '../shop'
import type { Routes } from '../types'

/**
 * Calls itself for the children, down to categories that have none and get an empty
 * sub_categories.
 */
export const treeNode = ({ id, parentId, name, shelf, department, children }: Category): object => {
  const image = pictureUrl(shelf.drawing, `category-${id}`)
  return {
    id,
    parent_id: parentId,
    cat_name: name,
    subtitle: name,
    cat_img: image,
    mobile_icon: image,
    category_nav_page_img: image,
    l0_subtext: department.text,
    display_type: department.display,
    sub_categories: children.map(treeNode),
  }
}

const boughtTogether = (product: Product) => ({
  variantId: product.id,
  merchandiseName: product.name,
  media: { thumbnail: { url: pictureUrl(product.drawing, product.id) } },
  discountedPrice: product.price,
  basePrice: product.basePrice,
  discountPercentage: product.discountPercentage,
  ...deliveryOf(product),
  netWeight: { value: { min: product.grams }, uom: 'g' },
  servingCapacity: { min: product.serves },
  uom: 'g',
})

/** Something from each of the other shelves of the same department. */
const companionsOf = (id: string) => {
  // An unknown or empty id falls back to department 10 and shelf 101, so the filter still has
  // something to compare with.
  const [department, shelf] = productById.get(id)?.categories ?? [10, 101]
  const others = products.filter(
    ({ categories: [top, own], availability }) =>
      top === department && own !== shelf && availability === 'express',
  )
  // Takes every fifth match and at most eight: 12 matches give those at 0, 5 and 10.
  return others.filter((_, index) => index % 5 === 0).slice(0, 8)
}

/**
 * Asking for a code already makes an entry in signIns, so a number counts as new from then on,
 * before any code is verified.
 */
const isNew = (shop: Shop, phone: string | null) => phone !== '9876543210' && shop.signIns.has(phone ?? '')

/** The main platform interface: categories, wallet and what goes together. */
export const platform: Routes = {
  'GET /homepage/category/tree': () => ({ status: 'success', data: categories.map(treeNode) }),
  'GET /products/fbt/v3': ({ query }) => ({
    data: companionsOf(query.get('product_ids') ?? '').map(boughtTogether),
  }),
  'GET /wallet/balance': ({ query, shop }) => ({
    wallet: {
      // Who has signed up just now has nothing yet.
      ...(!isNew(shop, query.get('phone')) && { transactional_balance: 250, promotional_balance: 75 }),
      tovrin_deeplink: '/launcher/wallet.html',
    },
  }),
}
