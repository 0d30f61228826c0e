import { processColor } from 'react-native'

export const isColor = (text?: string): text is string => Boolean(text) && processColor(text) != null
