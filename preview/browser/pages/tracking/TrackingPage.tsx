import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { usePage } from '@/framework/tracking/usePage'
import { useScreen } from '@/framework/tracking/useScreen'
import { AnalyticsContainerType, ImpressionType } from '@/framework/tracking/vocabulary'
import { withFrameworkPage } from '@/framework/tracking/withFrameworkPage'
import { Records } from './Records'
import { TrackedCard } from './TrackedCard'
import { TrackedRail } from './TrackedRail'

type Row = { id: string; policy?: ImpressionType }

const rail: Row = { id: 'rail' }
const cards = Object.values(ImpressionType).map((policy): Row => ({ id: policy, policy }))
const others = Array.from({ length: 60 }, (_, index): Row => ({
  id: `card-${index}`,
  policy: 'defaultImpression',
}))
const rows = [rail, ...cards, ...others]

const Masthead = withFrameworkContainer(() => {
  useContainer({
    id: '1',
    type: AnalyticsContainerType.container.masthead,
    impressionType: ImpressionType.view,
  })
  return (
    <View style={styles.masthead}>
      <Text variant="title4">What gets reported</Text>
    </View>
  )
})

function TrackingScreen() {
  useScreen({ screenName: 'TrackingScreen', screenInfo: { cartId: 'cart-1' } })
  return (
    <View style={styles.screen}>
      <Masthead />
      <BrenmarList
        testID="rows"
        data={rows}
        keyExtractor={({ id }) => id}
        getItemType={({ policy }) => (policy ? 'card' : 'rail')}
        renderItem={({ item: { id, policy } }) =>
          policy ? <TrackedCard id={id} policy={policy} /> : <TrackedRail id={id} />
        }
      />
      <Records />
    </View>
  )
}

/** A framework page with everything that can be tracked, for those who want to watch the events go out. */
export const TrackingPage = withFrameworkPage({
  pageComponent: function TrackingDemonstration(pageProps: object) {
    const { renderScreen } = usePage({
      pageName: 'TrackingPage',
      pageProps,
      decider: () => 'only',
      screenFactory: () => <TrackingScreen />,
    })
    return renderScreen()
  },
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.grey5 },
  masthead: { height: 64, paddingHorizontal: 16, justifyContent: 'center', backgroundColor: color.white },
})
