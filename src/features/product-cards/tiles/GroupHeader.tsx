import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { AppConstants } from '@/core/utils/CommonConstants'
import type { ListingItem } from '@/shop/product/records'

export const GroupHeader = ({ groupImg, merchandiseName, uspDescription }: ListingItem) => (
  <View style={styles.row}>
    {!!groupImg && <Image source={groupImg} style={styles.picture} />}
    <View style={styles.words}>
      <PlainText style={Typography.title5} testID="itemGroupTitle">
        {merchandiseName}
      </PlainText>
      {!!uspDescription && (
        <PlainText style={[Typography.text2, Typography.textGrey]}>{uspDescription}</PlainText>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    paddingHorizontal: AppConstants.pagePadding,
  },
  picture: { width: 52, height: 52, borderRadius: 8 },
  words: { flex: 1 },
})
