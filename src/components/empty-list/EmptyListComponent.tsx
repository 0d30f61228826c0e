import { Box, type BoxProps } from '../box/Box'
import { Picture } from '../media/Picture'
import { Text, type TextProps } from '../text/Text'
import noListing from '@assets/images/no_listing.png'

type Props = BoxProps & {
  title?: string
  subtitle?: string
  titleVariant?: TextProps['variant']
}

/** Stands where a list has nothing to show, in the middle of the room that it is given. */
export const EmptyListComponent = ({
  title = 'Oops! No results found!',
  subtitle,
  titleVariant = 'title7',
  ...box
}: Props) => (
  <Box alignItems="center" justifyContent="center" gap="$3" {...box}>
    <Picture source={noListing} style={{ height: 160, aspectRatio: 1.375 }} contentFit="contain" />
    <Text variant={titleVariant}>{title}</Text>
    {!!subtitle && <Text variant="text2">{subtitle}</Text>}
  </Box>
)
