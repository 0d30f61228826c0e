import { StyleSheet, type ViewStyle } from 'react-native'
import LegacyColors from './LegacyColors'

const words = { fontSize: 14, fontWeight: '500' } as const

export const commonStyles = StyleSheet.create({
  centerContent: { display: 'flex', alignItems: 'center', justifyContent: 'center' },
  shadow3: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.22,
    shadowRadius: 2.22,
    elevation: 3,
  },
  carouselDotStyle: { width: 6, height: 6, marginHorizontal: 2 },
  underlineRed: {
    textDecorationLine: 'underline',
    fontWeight: '500',
    fontFamily: 'lato-medium',
    textDecorationColor: LegacyColors.HEARTY_RED,
  },
  textBlack: { ...words, color: LegacyColors.BRENMAR_BLACK },
  textRed: { ...words, color: LegacyColors.HEARTY_RED, fontFamily: 'lato-medium' },
  textGrey: { ...words, color: LegacyColors.GREY[100], fontFamily: 'lato-bold' },
})

/** For a row that scrolls sideways: in a browser it would keep drags up and down for itself as well. */
export const sideways = { touchAction: 'pan-x' } as ViewStyle

/**
 * For what stands beside a sheet and has raised parts. A phone flattens plain views, so their `zIndex`, and on Android
 * their `elevation`, would lift them over the sheet.
 */
export const underSheets = { zIndex: 0 }
