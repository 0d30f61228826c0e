import { processColor } from 'react-native'

/** Whether a text that a server sends is a colour. */
export const isColor = (text?: string): text is string => Boolean(text) && processColor(text) != null
