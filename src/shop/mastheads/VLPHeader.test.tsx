import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { startHost } from '@tests/setup/host'
import { VLPHeader } from './VLPHeader'

const rohu = {
  merchandiseName: 'Rohu',
  rmDetails: {
    alias: ['Rui', 'Rahu'],
    vlpMedia: { fgMedia: [{ url: 'rohu.png' }] },
    pricePerGrossWeight: { infoText: 'Starting at', price: 420, spPerGrossKg: 399, uom: 'kg', unit: 'piece' },
    inwardText: 'Came in this morning',
  },
}

function open({ config = {}, isOnTrial = true, details = {} } = {}) {
  startHost('android', { config: { is_dynamic_pricing_enabled: false, ...config } })
  getPlatformValues().setValue({
    ABConfig: { VLP_Experiment: { config: { showMastheadInwardText: isOnTrial } } },
  })
  const productDetails: ComponentProps<typeof VLPHeader>['productDetails'] = {
    ...rohu,
    rmDetails: { ...rohu.rmDetails, ...details },
  }
  render(<VLPHeader isProductLoading={false} productDetails={productDetails} />)
}

const weight = rohu.rmDetails.pricePerGrossWeight

test.each([
  ['the list price', {}, '₹420', '/kg'],
  ['the price of the day', { config: { is_dynamic_pricing_enabled: true } }, '₹399', '/kg'],
  [
    'a price by another unit',
    { details: { pricePerGrossWeight: { ...weight, uom: undefined } } },
    '₹420',
    '/piece',
  ],
])('the masthead shows %s', (_, options, price, unit) => {
  open(options)
  expect(screen.getByText('Starting at')).toBeOnTheScreen()
  expect(screen.getByText(price)).toBeOnTheScreen()
  expect(screen.getByText(unit)).toBeOnTheScreen()
  expect(screen.getByText('(Rui/Rahu)')).toBeOnTheScreen()
})

test('without a price of the day it shows no price at all', () => {
  open({
    config: { is_dynamic_pricing_enabled: true },
    details: { pricePerGrossWeight: { ...weight, spPerGrossKg: 0 } },
  })
  expect(screen.queryByText(/₹|Starting/)).toBeNull()
})

test.each([
  ['switched on, on trial', {}, true],
  ['switched off', { config: { show_vlp_masthead_inwardtext: false } }, false],
  ['not on trial', { isOnTrial: false }, false],
  [
    'beside an animation',
    { details: { vlpMedia: { fgMedia: [{ url: 'rohu.json', type: 'LOTTIE' }] } } },
    false,
  ],
])('the words about the delivery of the day, %s', (_, options, isShown) => {
  open(options)
  expect(Boolean(screen.queryByText('Came in this morning'))).toBe(isShown)
})
