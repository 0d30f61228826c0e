import assert from 'node:assert/strict'
import { pages } from '../../preview/pages'
import { onPhones } from './onPhones'
import { isText } from './views/view'

// What is behind the scenes is no part of a release.
const { 'Behind the scenes': _, ...shipped } = pages

for (const { page, title, props } of Object.values(shipped).flat()) {
  onPhones(`"${title}" opens, scrolls and closes`, async (customer, phone) => {
    await customer.open(page, props)
    assert.ok(phone.views().some(isText), 'The page says nothing.')
    await customer.swipeToTheEnd()
    await customer.open('Blank')
  })
}
