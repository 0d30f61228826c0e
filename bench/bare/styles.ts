import { StyleSheet, type ViewStyle } from 'react-native'

const black = '#0D0D0E'
const grey = '#808387'
const green = '#26955D'
const red = '#D11243'
const maroon = '#630130'

const words = (face: string, fontSize: number, lineHeight: number, color = black) => ({
  fontFamily: `lato-${face}`,
  fontSize,
  lineHeight,
  color,
})

const width = window.innerWidth - 34
const raised = {
  shadowColor: black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.15,
  shadowRadius: 2.62,
}

/** Sweeps over the price again and again. Only the browser knows these names. */
const light = {
  backgroundImage: 'linear-gradient(102deg, #FFFFFF00 37%, #FFFFFF 45%, #FFFFFF 62%, #FFFFFF00 70%)',
  animationKeyframes: {
    from: { transform: 'translateX(-100%)' },
    '37%': { transform: 'translateX(-100%)' },
    to: { transform: 'translateX(100%)' },
  },
  animationDuration: '1900ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as ViewStyle

/** Out above the button, over to its other side, and into its middle. */
const roll = {
  animationKeyframes: {
    from: { transform: 'translateY(-50px)' },
    '49.4%': { transform: 'translateY(-50px)' },
    '50.6%': { transform: 'translateY(50px)' },
    to: { transform: 'translateY(0)' },
  },
  animationDuration: '405ms',
  animationTimingFunction: 'ease-in-out',
} as ViewStyle

const pulse = {
  animationKeyframes: { '50%': { opacity: 0.4 } },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
} as ViewStyle

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  toolbar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: '#FFEBF1',
  },
  filters: { height: 60, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  filter: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#E7E7E7',
    borderRadius: 24,
  },
  filterButton: { paddingHorizontal: 8, borderRadius: 8 },
  filterName: words('bold', 14, 17),
  chips: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  items: { ...words('medium', 12, 17, grey), marginVertical: 10, marginHorizontal: 16 },
  list: { paddingBottom: 150 },

  pulsing: pulse,
  skeleton: { gap: 24, paddingHorizontal: 16 },
  block: { borderRadius: 6, backgroundColor: '#F0F0F0' },
  filterBlock: { width: 100, height: 32 },
  pictureBlock: { height: (width * 71) / 104, borderRadius: 12 },
  line1: { width: '70%', height: 20, marginTop: 12 },
  line2: { width: '90%', height: 14, marginTop: 8 },
  line3: { width: '45%', height: 14, marginTop: 8 },
  priceBlock: { width: 96, height: 24, marginTop: 12 },
  buttonBlock: { width: 86, height: 32, marginTop: 12 },

  row: { paddingHorizontal: 16, paddingBottom: 16 },
  card: { borderWidth: 1, borderRadius: 12, borderColor: '#E9E9E9', backgroundColor: 'white' },
  picture: { width, height: (width * 71) / 104, borderTopLeftRadius: 11, borderTopRightRadius: 11 },

  grey: { filter: 'grayscale(1)' },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingVertical: 6,
    borderTopLeftRadius: 11,
    borderTopRightRadius: 11,
    backgroundColor: 'rgba(13,13,14,0.5)',
  },
  stock: words('bold', 12, 15, 'white'),
  dots: {
    position: 'absolute',
    top: (width * 71) / 104 - 16,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'white' },
  otherDot: { backgroundColor: '#E7E7E7', opacity: 0.6 },
  box: { gap: 6, padding: 12 },
  name: words('bold', 16, 20),
  text: words('medium', 12, 17, grey),
  weight: words('medium', 12, 17),
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 4 },
  wideIcon: { width: 24 },
  availability: words('medium', 12, 17, '#464646'),
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  roomAbove: { marginTop: 4 },
  roomBelow: { marginBottom: 5 },
  price: words('bold', 16, 20),
  lonePrice: { alignSelf: 'center' },
  struck: { ...words('regular', 14, 20, grey), textDecorationLine: 'line-through' },
  percentage: words('medium', 14, 17, green),
  smallStruck: { ...words('medium', 12, 17, grey), textDecorationLine: 'line-through' },
  smallPercentage: words('bold', 10, 13, green),
  memberPrices: { flexDirection: 'row', alignItems: 'flex-start' },
  label: words('medium', 12, 17),
  badge: { width: 18, height: 14, marginRight: 2 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 22,
    marginRight: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#F9EBF2',
  },
  light: { ...StyleSheet.absoluteFill, ...light },
  memberPrice: words('bold', 16, 20, maroon),
  lock: { width: 9, height: 12 },
  chevron: { width: 22, height: 22 },
  divider: { width: 1, height: 41, marginHorizontal: 10, backgroundColor: '#E7E7E7' },
  button: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 23,
    width: 86,
    height: 32,
    borderRadius: 6,
    backgroundColor: red,
  },
  notify: { gap: 6, backgroundColor: 'white' },
  stepper: { gap: 0, overflow: 'hidden', backgroundColor: '#F5F5F5' },
  side: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  middle: { flex: 1, alignItems: 'center' },
  count: words('bold', 14, 17),
  rolling: roll,
  word: words('bold', 14, 17, 'white'),
  plus: words('regular', 22, 24, 'white'),
  redWord: { color: red },
  hint: { ...words('medium', 12, 17, grey), marginTop: 4, textAlign: 'right' },
  tag: { position: 'absolute', top: 12, left: 0, width: 160, height: 20 },
})
