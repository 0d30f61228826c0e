import { View } from 'react-native'
import { Info } from '@/components/icons/icons'
import { Media } from '@/components/media/Media'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { getMediaType } from '@/core/utils/common'

/** A word about the service of the day. It looks out from under the card above. */
export const OrderStatusBottomView = ({ title, infoIcon }: { title: string; infoIcon?: string }) => (
  <View style={styles.line}>
    {infoIcon ? (
      <Media url={infoIcon} type={getMediaType(infoIcon)} fit="cover" style={styles.icon} />
    ) : (
      <Info size={16} />
    )}
    <Text variant="text2" color="$grey8" numberOfLines={3} flex={1}>
      {title}
    </Text>
  </View>
)

const styles = tokenStyles({
  line: {
    zIndex: -1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginTop: -10,
    marginHorizontal: '$4',
    padding: '$3',
    paddingTop: 12 + 10,
    borderWidth: 1,
    borderColor: '$grey7',
    borderBottomLeftRadius: '$16',
    borderBottomRightRadius: '$16',
    backgroundColor: '$white',
  },
  icon: { width: 16, height: 16, borderRadius: '$12', overflow: 'hidden' },
})
