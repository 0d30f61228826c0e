import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { tokenStyles } from '@/components/tokens/tokens'
import { listOf } from '@/core/utils/parsing'
import { screenWidth } from '@/core/utils/screen'
import { CategoryPicture } from '@/shop/categories/CategoryPicture'
import type { CategoryTreeNode } from '@/shop/categories/categoryTree'
import { openCategory } from '@/shop/navigation/openCategory'
import { searchHomepage } from '../../analytics/searchEvents'
import type { LandingWidget } from '../../data/landing'

type Props = {
  widgets: LandingWidget[]
  canNavigate: boolean
  onTouchStart: () => void
  /** What stands above the widgets. */
  children: ReactNode
}

/** What customers find where they haven't searched yet, or have found nothing. */
export const Landing = ({ widgets, canNavigate, onTouchStart, children }: Props) => (
  <ScrollView
    onTouchStart={onTouchStart}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.content}
    testID="searchLanding"
  >
    {children}
    {widgets.map((widget, index) => (
      <ErrorBoundary key={index} subject={widget}>
        <Widget {...widget} canNavigate={canNavigate} />
      </ErrorBoundary>
    ))}
  </ScrollView>
)

const Widget = ({ name, type, widgetMappings, canNavigate }: LandingWidget & { canNavigate: boolean }) => (
  <View>
    <Text variant="title6" style={styles.title} testID="sbcTitle">
      {name}
    </Text>
    {type === 'CATEGORIES' && (
      <View style={styles.grid}>
        {listOf(widgetMappings).map(
          ({ category_details: category }, place) =>
            category && <CategoryItem key={place} category={category} canNavigate={canNavigate} />,
        )}
      </View>
    )}
  </View>
)

const CategoryItem = ({ category, canNavigate }: { category: CategoryTreeNode; canNavigate: boolean }) => (
  <AnimatedPressable
    role="button"
    testID="sbcListingItems"
    onPress={() => openCategory(category, searchHomepage, canNavigate)}
    style={styles.item}
  >
    <CategoryPicture url={category.cat_img} style={styles.picture} testID="sbcImage" />
    <Text variant="text2" textAlign="center" testID="sbcCategoryName">
      {category.cat_name}
    </Text>
  </AnimatedPressable>
)

const styles = tokenStyles({
  content: { flexGrow: 1, paddingHorizontal: '$4', paddingBottom: 170 },
  title: { marginTop: '$4', marginBottom: '$3' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: '$4' },
  item: { width: (screenWidth - 32) / 4, alignItems: 'center', gap: '$1', paddingHorizontal: 2 },
  picture: { width: 72, height: 72 },
})
