import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CollapsibleSection, type SectionHandle } from '@/components/section/CollapsibleSection'
import { SectionHeader } from '@/components/section/SectionHeader'
import { SectionWrapper } from '@/components/section/SectionWrapper'
import { useSharedHeight } from '@/components/section/useSharedHeight'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { wait } from '@/core/utils/timing'
import { TrackedFold } from '@/framework/tracking/TrackedFold'
import { CardRail } from '@/shop/quick-add/CardRail'
import { youMayAlsoLikeProducts } from '../../data/recommendedProducts'
import type { WidgetsMap } from '../../data/records'
import { RecommendedCard } from './RecommendedCard'

type Props = { record?: WidgetsMap['recommendedProducts']; bringIntoSight: () => void }

/** Products that go with the one on the page, in a section that can be closed. */
export function RecommendedRail({ record = {}, bringIntoSight }: Props) {
  const products = youMayAlsoLikeProducts(record.products)
  const section = useRef<SectionHandle>(null)
  const heights = useSharedHeight()
  const [isOpen, setIsOpen] = useState(true)

  const followHeader = async () => {
    const opens = section.current!.hasSectionExpanded()
    setIsOpen(opens)
    if (!opens) return
    await wait(OPENING)
    bringIntoSight()
  }

  return (
    <View style={styles.rail} testID="recommendedRail">
      <SectionWrapper gradientColors={[color.creamyWhite, color.white]}>
        <CollapsibleSection
          ref={section}
          {...heights}
          headerComponent={(iconStyle) => (
            <SectionHeader title={record.header ?? ''} animatedIconStyle={iconStyle} />
          )}
          isSectionToggleEnabled
          opacityAnimationEnabled={false}
          onPress={followHeader}
        >
          <TrackedFold isOpen={isOpen}>
            <CardRail
              data={products}
              keyExtractor={({ variantId }, index) => `${index}-${variantId}`}
              renderItem={({ item }) => <RecommendedCard product={item} />}
              bounces={false}
              overScrollMode="never"
              contentContainerStyle={styles.cards}
              hasIndicator={products.length > 2}
              scrollIndicatorStyle={styles.indicator}
            />
          </TrackedFold>
        </CollapsibleSection>
      </SectionWrapper>
    </View>
  )
}

/** How long the section takes to be as high as its cards. */
const OPENING = 200

const styles = StyleSheet.create({
  rail: { borderBottomWidth: 1, borderBottomColor: color.grey4 },
  cards: { paddingHorizontal: AppConstants.pagePadding, paddingBottom: 4 },
  indicator: { marginVertical: 16 },
})
