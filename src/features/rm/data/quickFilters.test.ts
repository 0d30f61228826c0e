import type { HostPlatform } from '@/core/host/types'
import { startHost } from '@tests/setup/host'
import { arrangeChips, type OpenedFor, openingFilter, subCategoryOf } from './quickFilters'

test.each<[HostPlatform, OpenedFor, string]>([
  ['ios', { categoryId: 12, selectedFilters: '[{"222":17}]' }, 'category:17'],
  ['android', { categoryId: 12, selectedFilters: [{ 5: [1] }, { 222: [31, 32] }] }, 'category:31,32'],
  ['android', { categoryId: 12, subCategoryId: 17 }, 'category:17'],
  ['ios', { categoryId: 12, subCategoryId: 17 }, ''],
  ['android', { categoryId: 12, subCategoryId: -1 }, ''],
  ['android', { categoryId: 12, subCategoryId: '12' }, ''],
  ['ios', { categoryId: 12, selectedFilters: [{ 222: 12 }] }, ''],
  ['android', { categoryId: 12, selectedFilters: 'no list' }, ''],
])('on %s a page opened for %j starts with the filter "%s"', (platform, opened, expected) => {
  startHost(platform)
  expect(openingFilter(opened)).toBe(expected)
})

test('the first of several sub-categories counts as the one on show', () => {
  expect([subCategoryOf('category:31,32'), subCategoryOf('')]).toEqual([31, undefined])
})

test('the chip in use comes first, the others by their position', () => {
  const chips = [3, 1, 2].map((position) => ({ position, url: `category:${position}` }))
  expect(arrangeChips(chips, 'category:2').map(({ position }) => position)).toEqual([2, 1, 3])
})
