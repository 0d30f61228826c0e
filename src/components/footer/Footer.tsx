import { View } from 'react-native'
import { Box, type BoxProps } from '../box/Box'
import { Picture } from '../media/Picture'
import { useImageDimensions } from '../media/useImageDimensions'

export type FooterConfig = { data?: { id?: number; image?: string; type?: string }; flag?: boolean }

type Props = BoxProps & { data?: FooterConfig }

/** The picture that closes a listing, or the room for it. */
export function Footer({ data: { data: widget, flag } = {}, ...box }: Props) {
  const image = flag ? widget?.image : undefined
  const { width, height } = useImageDimensions(image).imageData
  if (!flag) return <View style={{ height: 144 }} />
  return (
    <Box paddingVertical="$18" {...box}>
      {!!image && width > 0 && (
        <Picture source={image} style={{ width: '100%', aspectRatio: height ? width / height : 249 / 212 }} />
      )}
    </Box>
  )
}
