import { Pressable, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'

export function DropdownRow({ category, onPress }: { category: CategoryTreeNode; onPress: () => void }) {
  return (
    <>
      <Pressable role="button" style={styles.row} onPress={onPress}>
        <CategoryPicture url={category.mobile_icon} style={styles.picture} />
        <PlainText numberOfLines={1} style={[Typography.title1, styles.name]}>
          {category.subtitle}
        </PlainText>
      </Pressable>
      <View style={styles.rule} />
    </>
  )
}

const styles = tokenStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: '$3' },
  picture: { width: 50, height: 50 },
  name: { flexShrink: 1, fontSize: '$16' },
  rule: { height: 1, backgroundColor: '#D3D3D3', opacity: 0.5 },
})
