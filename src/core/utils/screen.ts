import { Dimensions } from 'react-native'

export const { width: screenWidth, height: screenHeight } = Dimensions.get('window')

const DESIGN_WIDTH = 360
const DESIGN_HEIGHT = 780

/** Of a tablet's width only what a phone of its height would have: what grows with it must still fit below. */
export const phoneWidth = Math.min(screenWidth, (screenHeight * 9) / 16)

const scale =
  (ratio: number) =>
  (value: number | string, floor = true, cap = false) => {
    const scaled = Number(value) * ratio
    const whole = floor ? Math.floor(scaled) : scaled
    return cap ? Math.min(whole, Number(value)) : whole
  }

export const verticalScale = scale(screenHeight / DESIGN_HEIGHT)
export const horizontalScale = scale(phoneWidth / DESIGN_WIDTH)

/** Leaves out the system's font size, which every text follows by itself. */
export const scaleFontSize = (size: number) => Math.round((size * phoneWidth) / DESIGN_WIDTH)
