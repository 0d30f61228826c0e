import { Dimensions, PixelRatio } from 'react-native'

export const { width: screenWidth, height: screenHeight } = Dimensions.get('window')

const DESIGN_WIDTH = 360
const DESIGN_HEIGHT = 780

const scale =
  (ratio: number) =>
  (value: number | string, floor = true, cap = false) => {
    const scaled = Number(value) * ratio
    const whole = floor ? Math.floor(scaled) : scaled
    return cap ? Math.min(whole, Number(value)) : whole
  }

export const verticalScale = scale(screenHeight / DESIGN_HEIGHT)
export const horizontalScale = scale(screenWidth / DESIGN_WIDTH)

export const scaleFontSize = (size: number) =>
  Math.round((size * PixelRatio.getFontScale() * screenWidth) / DESIGN_WIDTH)
