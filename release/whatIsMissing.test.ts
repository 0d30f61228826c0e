import { BASE_URLS } from '@/core/requests/services'
import { whatIsMissing } from './whatIsMissing'

const url = 'https://updates.example.com'
const signed = { url, codeSigningCertificate: 'certificate.pem' }

it.each([
  ['without updates', {}, []],
  ['with signed updates', { updates: signed, runtimeVersion: '1' }, []],
  ['with unsigned updates', { updates: { url }, runtimeVersion: '1' }, ['"updates.codeSigningCertificate"']],
  ['with updates for any app', { updates: signed }, ['"runtimeVersion"']],
])('tells what a release %s lacks', (_, app, words) => {
  expect(whatIsMissing(app)).toEqual(words.map((word) => expect.stringContaining(word)))
})

it('names the services that have no address', () => {
  const addresses = { ...BASE_URLS.Production, Cart: undefined, Checkout: '' }
  expect(whatIsMissing({}, addresses)).toEqual([expect.stringContaining('no address for Cart, Checkout:')])
})
