export const membership = { id: '900001', name: 'Membership for three months', price: 99 }
