import { pretendHost, startHost } from '@tests/setup/host'
import { tokenStyles } from './tokens'

test('the property decides which table a "$" name is looked up in', () => {
  const { sample } = tokenStyles({
    sample: {
      margin: '$0',
      width: '$14',
      borderRadius: '$12',
      zIndex: '$3',
      fontFamily: '$bold',
      fontSize: '$16',
      lineHeight: '$6',
      color: '$heartyRed',
      backgroundColor: '#DF9354',
      padding: 7,
    },
  })
  expect(sample).toEqual({
    margin: 2,
    width: 56,
    borderRadius: 12,
    zIndex: 300,
    fontFamily: 'lato-bold',
    fontSize: 16,
    lineHeight: 21.6,
    color: '#D11243',
    backgroundColor: '#DF9354',
    padding: 7,
  })
})

test('a name that its table lacks does not compile', () => {
  // @ts-expect-error -- 14 is a step of sizes, not of spaces
  tokenStyles({ sample: { margin: '$14' } })
  // @ts-expect-error -- no such colour
  tokenStyles({ sample: { color: '$tomato' } })
})

test('on iOS the faces carry the names that the iOS host gave them', () => {
  startHost('ios')
  jest.isolateModules(() => {
    jest.requireActual<typeof import('@/core/host/host')>('@/core/host/host').connectHost(pretendHost.bridge)
    const { fonts } = jest.requireActual<typeof import('./fonts')>('./fonts')
    expect(fonts.bold.family).toBe('LATO-BOLD')
  })
})
