import { View } from 'react-native'
import { ChevronRight } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import marketingImages from '@assets/icons/marketing_images.png'

/** Leads from the order's status back to the banners. */
export const ViewMoreItem = () => (
  <View style={styles.row}>
    <View style={styles.words}>
      <Text variant="title8" color="$charcoalgrey">
        Discover updates and fresh deals
      </Text>
      <View style={styles.link}>
        <Text variant="title10" color="$heartyRed">
          Explore Now
        </Text>
        <ChevronRight size={14} color={color.heartyRed} />
      </View>
    </View>
    <Picture source={marketingImages} contentFit="contain" style={styles.picture} />
  </View>
)

const styles = tokenStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: '$3',
    marginTop: '$5',
    marginHorizontal: '$4',
    padding: '$3',
    borderWidth: 1,
    borderColor: '$grey7',
    borderRadius: '$12',
    backgroundColor: '$white',
  },
  words: { flex: 1, gap: '$1' },
  link: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 64, height: 40 },
})
