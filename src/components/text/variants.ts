import { tokenStyles } from '../tokens/tokens'

export const variants = tokenStyles({
  title1: { fontFamily: '$bold', fontSize: '$28', lineHeight: '$10' },
  title2: { fontFamily: '$black', fontSize: '$24', lineHeight: '$9' },
  title3: { fontFamily: '$black', fontSize: '$20', lineHeight: '$8' },
  title4: { fontFamily: '$bold', fontSize: '$20', lineHeight: '$8' },
  title5: { fontFamily: '$bold', fontSize: '$18', lineHeight: '$3' },
  title6: { fontFamily: '$bold', fontSize: '$16', lineHeight: '$7' },
  title7: { fontFamily: '$medium', fontSize: '$16', lineHeight: '$6' },
  title8: { fontFamily: '$bold', fontSize: '$14', lineHeight: '$5' },
  title9: { fontFamily: '$medium', fontSize: '$14', lineHeight: '$3' },
  title10: { fontFamily: '$bold', fontSize: '$12', lineHeight: '$2' },
  title11: { fontFamily: '$bold', fontSize: '$10', lineHeight: '$1' },
  title12: { fontFamily: '$bold', fontSize: '$16', lineHeight: '$3' },
  text1: { fontFamily: '$regular', fontSize: '$14', lineHeight: '$4' },
  text2: { fontFamily: '$medium', fontSize: '$12', lineHeight: '$2' },
  text3: { fontFamily: '$medium', fontSize: '$10', lineHeight: '$1' },
  body1: { fontFamily: '$medium', fontSize: '$14', lineHeight: '$7' },
  body2: { fontFamily: '$regular', fontSize: '$12', lineHeight: '$1' },
  body3: { fontFamily: '$regular', fontSize: '$14', lineHeight: '$2' },
  subHeading2: { fontFamily: '$regular', fontSize: '$14', lineHeight: '$6' },
  subHeading3: { fontFamily: '$bold', fontSize: '$16' },
  heading7: { fontFamily: '$bold', fontSize: '$20', lineHeight: '$8' },
})

export type TextVariant = keyof typeof variants
