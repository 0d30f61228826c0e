import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { tokenStyles } from '@/components/tokens/tokens'

type Props = ViewProps & { children: ReactNode; style?: StyleProp<ViewStyle> }

/** The frame that most rows of the page have in common, with the room above it. */
export const TrackingCard = ({ style, ...props }: Props) => <View {...props} style={[styles.card, style]} />

const styles = tokenStyles({
  card: {
    marginTop: '$5',
    marginHorizontal: '$4',
    padding: '$4',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$16',
    backgroundColor: '$white',
  },
})
