import type { LayoutChangeEvent } from 'react-native'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { PlainText } from '@/components/text/PlainText'
import { tokenStyles } from '@/components/tokens/tokens'
import { Typography } from '@/components/tokens/Typography'
import { useEventProps } from '@/core/navigation/useEventProps'
import { headerEvents } from '../../analytics/headerEvents'
import { L1_SUBCATEGORY_ITEM_HEIGHT, SUBCATEGORY_ITEM_HEIGHT } from '@/shop/mastheads/banner'
import { SelectionUnderline } from './SelectionUnderline'
import { SubCategoryImage } from './SubCategoryImage'
import type { SubCategoryChoice } from './subCategoryChoices'

type Props = {
  subCategory: SubCategoryChoice
  isSelected: boolean
  isL1Category?: boolean
  onPress: (id: number) => void
  onLayout: (event: LayoutChangeEvent) => void
}

export function SubCategoryItem({ subCategory, isSelected, isL1Category = false, onPress, onLayout }: Props) {
  const eventProps = useEventProps()

  function press() {
    headerEvents.subCategoryPressed({ subCategory, isSelected, isL1Category }, eventProps)
    onPress(subCategory.id)
  }

  return (
    <AnimatedPressable
      role="tab"
      aria-selected={isSelected}
      style={[styles.item, isL1Category && styles.nameOnly]}
      onPress={press}
      onLayout={onLayout}
    >
      <SubCategoryImage subCategoryImage={subCategory.image} isL1Category={isL1Category} />
      <PlainText
        testID="tabTitle"
        numberOfLines={isL1Category ? 1 : 2}
        style={[isSelected ? Typography.title8 : Typography.title9, styles.name]}
      >
        {subCategory.name}
      </PlainText>
      <SelectionUnderline isSelected={isSelected} />
    </AnimatedPressable>
  )
}

const styles = tokenStyles({
  item: { width: 88, height: SUBCATEGORY_ITEM_HEIGHT, marginHorizontal: 10, alignItems: 'center' },
  nameOnly: { width: 'auto', minWidth: 88, height: L1_SUBCATEGORY_ITEM_HEIGHT, paddingTop: 11 },
  name: { marginTop: '$1', textAlign: 'center' },
})
