import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import ScrollIndicator from '@/components/scroll-indicator/ScrollIndicator'
import { CollapsibleSection, type SectionHandle } from '@/components/section/CollapsibleSection'
import { SectionHeader } from '@/components/section/SectionHeader'
import { SectionWrapper } from '@/components/section/SectionWrapper'
import { useSharedHeight } from '@/components/section/useSharedHeight'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'
import { screenWidth } from '@/core/utils/screen'
import { wait } from '@/core/utils/timing'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { youMayAlsoLikeProducts } from '../../data/recommendedProducts'
import type { WidgetsMap } from '../../data/records'
import { RecommendedCard } from './RecommendedCard'

type Props = { record?: WidgetsMap['recommendedProducts']; bringIntoSight: () => void }

/** Products that go with the one on the page, in a section that can be closed. */
export function RecommendedRail({ record = {}, bringIntoSight }: Props) {
  const products = youMayAlsoLikeProducts(record.products)
  const section = useRef<SectionHandle>(null)
  const heights = useSharedHeight()
  const scrollX = useSharedValue(0)
  const [contentWidth, setContentWidth] = useState(0)
  const [width, setWidth] = useState(screenWidth)

  const followHeader = async () => {
    if (!section.current?.hasSectionExpanded()) return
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
          <BrenmarList
            horizontal
            data={products}
            keyExtractor={({ variantId }, index) => `${index}-${variantId}`}
            renderItem={({ item }) => <RecommendedCard product={item} />}
            ItemSeparatorComponent={Gap}
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            onScroll={({ nativeEvent }) => scrollX.set(nativeEvent.contentOffset.x)}
            scrollEventThrottle={16}
            onContentSizeChange={setContentWidth}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            contentContainerStyle={styles.cards}
          />
          {products.length > 2 && (
            <ScrollIndicator
              scrollX={scrollX}
              contentWidth={contentWidth}
              containerWidth={width}
              containerStyle={styles.indicator}
            />
          )}
        </CollapsibleSection>
      </SectionWrapper>
    </View>
  )
}

/** How long the section takes to be as high as its cards. */
const OPENING = 200

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  rail: { borderBottomWidth: 1, borderBottomColor: color.grey4 },
  cards: { paddingHorizontal: AppConstants.pagePadding, paddingBottom: 4 },
  gap: { width: 10 },
  indicator: { marginVertical: 16 },
})
