/**
 * Holds the membership plans on sale and finds the first one whose id is a key of the given cart.
 */
type Plan = { id: string; name: string; length: string; price: number; basePrice: number }

export const membership: Plan = {
  id: '900001',
  name: 'Membership for three months',
  length: '3 months',
  price: 99,
  basePrice: 149,
}

export const plans: Plan[] = [
  membership,
  { id: '900002', name: 'Membership for a year', length: '12 months', price: 299, basePrice: 499 },
]

export const planIn = (cart: Map<string, number>) => plans.find(({ id }) => cart.has(id))
