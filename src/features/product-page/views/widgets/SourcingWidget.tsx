import { ScrollView, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import type { SourcingTag, WidgetsMap } from '../../data/records'
import { WidgetIcon } from './WidgetIcon'

export const SourcingWidget = ({ record }: { record?: WidgetsMap['usp'] }) => (
  <ScrollView
    horizontal
    bounces={false}
    overScrollMode="never"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.pills}
    testID="sourcingWidget"
  >
    {record?.sourcingTags?.map((tag, index) => (
      <SourceInfoPill key={index} {...tag} />
    ))}
  </ScrollView>
)

function SourceInfoPill({ caption = '', subCaption = '', ...icon }: SourcingTag) {
  const [above, below] = [caption.trim(), subCaption.trim()]
  const hasWords = !!above || !!below
  return (
    <View style={[styles.pill, hasWords && styles.withWords]}>
      <WidgetIcon {...icon} size={20} />
      {hasWords && (
        <View style={styles.words}>
          {!!above && (
            <Text fontFamily="$regular" fontSize="$10" lineHeight={14} color="$grey9" numberOfLines={2}>
              {above}
            </Text>
          )}
          {!!below && (
            <Text variant="title10" color="$smokeyGreyLight" numberOfLines={2}>
              {below}
            </Text>
          )}
        </View>
      )}
    </View>
  )
}

const styles = tokenStyles({
  pills: { gap: '$2', paddingHorizontal: AppConstants.pagePadding },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    maxWidth: screenWidth / 2,
    paddingTop: '$2',
    paddingBottom: 7,
    paddingHorizontal: '$4',
    borderRadius: 60,
    borderWidth: 1,
    borderColor: '$grey5',
    backgroundColor: '$grey6',
  },
  withWords: { minWidth: 152 },
  words: { flexShrink: 1 },
})
