import { useRef, useState } from 'react'
import { RefreshControl, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EmptyListComponent } from '@/components/empty-list/EmptyListComponent'
import { Footer } from '@/components/footer/Footer'
import type { SectionHandle } from '@/components/section/CollapsibleSection'
import { estimatedTimeFlatlistScrollToIndex } from '@/components/section/useAnimatedSectionList'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { screenHeight, screenWidth } from '@/core/utils/screen'
import { wait } from '@/core/utils/timing'
import { type ColumnHandle, TrackedColumn } from '@/framework/tracking/TrackedColumn'
import { footerConfig } from '@/shop/listing/footer'
import { vlpEvents } from '../analytics/vlpEvents'
import { filterRowOf, mastheadMediaOf } from '../data/layout'
import type { QuickFilterOption, VLPPageData, VLPSection } from '../data/records'
import type { FilterChange, Selection } from '../data/selection'
import { useListing } from '../state/ListingContext'
import { useCurrentSection } from '../state/useCurrentSection'
import { useListAnimation } from '../state/useListAnimation'
import { useSizePicker } from '../state/useSizePicker'
import type { Switches } from '../state/useSwitches'
import { SizeSelector } from './filters/SizeSelector'
import { StickyBox } from './filters/StickyBox'
import { Masthead } from './masthead/Masthead'
import { HeaderOverMedia, PageHeader } from './PageHeader'
import { likelyHeight, Section } from './section/Section'

const { HEADER_HEIGHT } = CommonConstants

type Props = {
  page: VLPPageData
  selection: Selection
  switches: Switches
  setFilters: (change: FilterChange) => void
  reload: () => void
}

/** The page once it has loaded: masthead, filters and sections in one column. */
export function SectionList({ page, selection, switches, setFilters, reload }: Props) {
  const listing = useListing()
  const { kind, experiment } = listing
  const { top } = useSafeAreaInsets()
  const scrollY = useSharedValue(0)
  const column = useRef<ColumnHandle>(null)
  const stickyHeight = useRef(0)

  const media = mastheadMediaOf(page, kind, switches)
  const row = filterRowOf(page, kind, switches, experiment)
  const sections = page.widgets.filter(({ variants }) => variants?.length)
  const title = kind.title ?? (page.pageTitle || listing.categoryName)
  const headerRoom = media ? top + HEADER_HEIGHT : 0
  const distance = screenWidth - (top + 2 * HEADER_HEIGHT)
  const { onLayoutHeaderElement, animatedStickyStyle } = useListAnimation(scrollY, headerRoom)

  const paper = (!media && page.banners?.widgets?.[0]?.widgetBGColor) || PAPER
  const isPaperFading = kind.pageName === 'listingpage'
  const ground = useAnimatedStyle(() => ({
    backgroundColor: isPaperFading && scrollY.get() > 100 ? color.grey11 : paper,
  }))

  const sizes = useSizePicker({ sizes: row.sizes, selection, setFilters })
  const current = useCurrentSection(row.tabs?.[0]?.id)
  const [handles] = useState(() => new Map<VLPSection['id'], SectionHandle | null>())

  async function goTo(section: VLPSection) {
    const scroll = () => column.current?.scrollToRow(keyOf(section), headerRoom + stickyHeight.current)
    current.lead(section.id)
    scroll()
    handles.get(section.id)?.openSectionDelayed()
    vlpEvents.tabPressed(section, row.tabs ?? [], listing)
    // What is drawn on the way there may be higher than it was likely to be.
    await wait(estimatedTimeFlatlistScrollToIndex)
    scroll()
  }

  function toggleQuickFilter(option: QuickFilterOption, isSelected: boolean) {
    vlpEvents.quickFilterPressed(option, isSelected, page.quickFilters, listing)
    setFilters({ type: 'quickFilter', filter: isSelected ? option : undefined })
  }

  return (
    <View style={[styles.page, { backgroundColor: paper, paddingTop: media ? 0 : top }]}>
      {!media && <PageHeader title={title} paper={paper} />}
      <Animated.View style={[styles.list, ground]}>
        <TrackedColumn
          ref={column}
          testID="section-list"
          rows={sections.map((section, index) => ({
            key: keyOf(section),
            likelyHeight: likelyHeight(section),
            content: (
              <>
                <Section
                  ref={(handle) => void handles.set(section.id, handle)}
                  section={section}
                  isAddonEnabled={switches.isAddonEnabled}
                  reveal={(card) => column.current?.reveal(card, headerRoom + stickyHeight.current)}
                />
                {index < sections.length - 1 && <View style={styles.separator} />}
              </>
            ),
          }))}
          header={
            <>
              <View onLayout={onLayoutHeaderElement}>
                <Masthead
                  page={page}
                  media={media}
                  isVideoEnabled={switches.isMastheadVideoEnabled && !!experiment.showVLPMastheadVideo}
                  scrollY={scrollY}
                  distance={distance}
                />
              </View>
              <Animated.View style={[styles.sticky, animatedStickyStyle]}>
                <StickyBox
                  row={row}
                  sizeName={selection.size?.name}
                  areSizesOpen={sizes.isOpen}
                  onSizeClick={sizes.open}
                  currentSectionId={current.currentId}
                  onTabPress={goTo}
                  handleQuickFilterSelect={toggleQuickFilter}
                  onLayout={({ nativeEvent }) => {
                    stickyHeight.current = nativeEvent.layout.height
                  }}
                />
              </Animated.View>
            </>
          }
          scrollY={scrollY}
          viewabilityConfig={sectionsInView}
          onLead={(key) => current.follow(sections.find((section) => keyOf(section) === key)?.id)}
          maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl
              testID="refreshControl"
              refreshing={false}
              onRefresh={reload}
              progressViewOffset={headerRoom}
              tintColor={color.heartyRed}
              colors={[color.heartyRed]}
            />
          }
        >
          {sections.length > 0 ? (
            <Footer data={footerConfig(page.rmlpFooterData, switches.footer)} backgroundColor="$grey11" />
          ) : (
            <NoMatch isFiltered={!!(selection.size ?? selection.quickFilter)} />
          )}
        </TrackedColumn>
      </Animated.View>
      {media && <HeaderOverMedia title={title} scrollY={scrollY} distance={distance} />}
      {row.sizes && <SizeSelector sizes={row.sizes} panel={kind.sizePanel} {...sizes.selector} />}
    </View>
  )
}

const NoMatch = ({ isFiltered }: { isFiltered: boolean }) => (
  <EmptyListComponent
    height={screenHeight / 2}
    backgroundColor="$white"
    titleVariant="title5"
    {...(isFiltered && { title: 'Sorry! No matches found', subtitle: 'Try again with other filters' })}
  />
)

/** A section may lack its id, but not its place among the others of its kind. */
const keyOf = ({ id, type, header }: VLPSection) => `${id}-${type}-${header}`

const sectionsInView = { itemVisiblePercentThreshold: 10, minimumViewTime: 1000 }

const PAPER = '#F7F3EF'

const styles = tokenStyles({
  page: { flex: 1 },
  list: { flex: 1 },
  sticky: { zIndex: 2 },
  separator: {
    height: screenWidth / 30,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$grey4',
    backgroundColor: '#F0F0F0',
  },
})
