/*
 * Draws a tinted bubble whose tip points up at whatever stands above it, with a title, a subtitle
 * and a link that calls onHelp. It keeps no state; the texts come in as props, and what the link
 * does is up to the parent.
 */
import { View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'

/**
 * An empty title or ctaLabel leaves its element out. The subtitle's element stays even when empty
 * and keeps the link at the right edge.
 */
type Props = { title?: string; subTitle?: string; ctaLabel?: string; onHelp: () => void }

/** A speech bubble of the courier's: they were there, and come again. */
export const RescheduleNotice = ({ title, subTitle, ctaLabel, onHelp }: Props) => (
  <View style={styles.notice}>
    <View style={styles.tip} />
    <View style={styles.box}>
      {!!title && (
        <Text variant="title10" color="$smokeyGreyDark" numberOfLines={1}>
          {title}
        </Text>
      )}
      <View style={styles.row}>
        <Text variant="text2" color="$smokeyGreyLight" numberOfLines={2} flex={1}>
          {subTitle}
        </Text>
        {!!ctaLabel && (
          <AnimatedPressable
            role="button"
            pressedScale={0.99}
            hitSlop={10}
            style={styles.link}
            onPress={onHelp}
          >
            <Text variant="title8" color="$heartyRed">
              {ctaLabel}
            </Text>
            <ChevronRight size={16} color={color.heartyRed} />
          </AnimatedPressable>
        )}
      </View>
    </View>
  </View>
)

/**
 * Shared by the tip and the box so that they look like one shape. The colour is translucent, so an
 * overlap of the two would show as a darker patch.
 */
const yellow = 'rgba(247, 200, 85, 0.32)'

/**
 * A box without size whose side borders are transparent shows only its bottom border, as a
 * triangle 20 wide and 10 high. With the margin of 10 its point stands 20 from the left.
 */
const styles = tokenStyles({
  notice: { marginTop: '$2' },
  tip: {
    width: 0,
    height: 0,
    marginLeft: 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: yellow,
  },
  box: { padding: '$3', borderRadius: '$8', backgroundColor: yellow },
  row: { flexDirection: 'row', alignItems: 'center', gap: '$3' },
  link: { flexDirection: 'row', alignItems: 'center' },
})
