/*
 * Opens a listing, changes the hub in the host's memory and puts another page on top, then looks
 * at the requests made from that moment on. The page on top has to load for the new hub while the
 * listing beneath asks for nothing.
 */
import assert from 'node:assert/strict'
import { onPhones } from './onPhones'

onPhones(
  'a covered listing is left alone when the page over it takes up another hub',
  async ({ visit, wait }, { screens, host, grocer }) => {
    await visit('Listing of a sub-category')
    const before = (await grocer.requests()).length
    host.memory.hubId = '5'
    screens.openOver('AllCategoriesPage')
    await wait(3000)

    const paths: string[] = (await grocer.requests()).slice(before).map(({ path }) => path)
    // Proves that the new hub was really taken up; without this, the absence of a listing request
    // would mean nothing.
    assert.ok(paths.some((path) => path.endsWith('/tree?hub_id=5')))
    assert.ok(!paths.some((path) => path.includes('/filter?')), 'The listing has loaded again.')
  },
)
