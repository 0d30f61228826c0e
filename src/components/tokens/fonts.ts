import { host } from '@/core/host/host'

const fontSizes = { 10: 10, 12: 12, 14: 14, 16: 16, 18: 18, 20: 20, 24: 24, 28: 28 } as const

const lineHeights = {
  1: 14,
  2: 16.8,
  3: 18.9,
  4: 19.6,
  5: 20,
  6: 21.6,
  7: 22.4,
  8: 25.6,
  9: 30.72,
  10: 35.84,
} as const

export function createSatoshiFont(family: string) {
  return { family, size: fontSizes, lineHeight: lineHeights }
}

// The host apps ship the faces, each under names of its own.
const faces =
  host.platform === 'android'
    ? { regular: 'lato-regular', medium: 'lato-medium', bold: 'lato-bold', black: 'lato-black' }
    : { regular: 'Lato-Regular', medium: 'Lato-Medium', bold: 'LATO-BOLD', black: 'lato-black' }

export const fonts = {
  body: createSatoshiFont(faces.regular),
  regular: createSatoshiFont(faces.regular),
  medium: createSatoshiFont(faces.medium),
  bold: createSatoshiFont(faces.bold),
  black: createSatoshiFont(faces.black),
}
