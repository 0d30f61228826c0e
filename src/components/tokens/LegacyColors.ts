/** Colours for styles of plain platform views, beside `Typography`. */
const LegacyColors = {
  HEARTY_RED: '#D11243',
  PALE_RED: '#FDF3F6',
  ORVANTA_NEW: '#630130',
  BRENMAR_BLACK: '#0D0D0E',
  BLACK: 'black',
  WHITE: '#FFF',
  BLACK_40: 'rgba(0,0,0,0.4)',
  WHISPER_BLUE: '#F5F5FA',
  PEACOCK_BLUE: '#096888',
  CREAMY_WHITE: '#FAF7F2',
  SMOKEY_GREY_LIGHT: '#4D4D4F',
  SMOKEY_GREY_DARK: '#464646',
  TRANSLUCENT_BG: '#00000080',
  ORANGE: '#E59B45',
  orvantaActiveBoxBackground: '#ECE6E8',
  BLUE: '#4290EB',
  GREY: {
    100: '#808387',
    200: '#A0A0A0',
    300: '#C0C1C3',
    400: '#E7E7E7',
    500: '#EEEEEE',
    600: '#F8F8F8',
    700: '#CCC',
  },
  YELLOW: { 100: '#FFAA01', 200: '#F7C855', 300: '#FFD48F', 400: '#F7DBA3', 500: '#F6E2AA' },
  GREEN: { 100: '#26955D', 200: '#C5EFCC', 300: '#FAFFFB', 400: '#CDFAD9', 500: '#12B75A' },
  MAROON: { 100: '#0D0000', 200: '#3A0019', 300: '#630130' },
} as const

export default LegacyColors
