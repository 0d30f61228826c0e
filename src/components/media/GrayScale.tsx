import { createContext } from 'react'
import { Box, type BoxProps } from '../box/Box'

/** Tells the pictures inside that they are to be grey, where no filter can do it for them. */
export const GreyContext = createContext(false)

/** A box that draws what is in it in shades of grey. Pictures in it have to be a `Picture`. */
export function GrayScale({ style, ...props }: BoxProps) {
  return (
    <GreyContext value={true}>
      <Box {...props} style={[{ filter: 'grayscale(1)' }, style]} />
    </GreyContext>
  )
}

export default GrayScale
