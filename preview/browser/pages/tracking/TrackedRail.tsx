import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { BrenmarList } from '@/framework/tracking/BrenmarList'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'
import { AnalyticsContainerType, ImpressionType } from '@/framework/tracking/vocabulary'
import { TrackedCard } from './TrackedCard'

const policies = [...Object.values(ImpressionType), ...Object.values(ImpressionType)]

/** A widget with a list of its own, whose cards are seen only while the widget is. */
export const TrackedRail = withFrameworkContainer(({ id }: { id: string }) => {
  useContainer({
    id,
    type: AnalyticsContainerType.container.widget,
    baseContextValues: { widget: { widgetId: id, widgetName: 'Rail' } },
  })
  return (
    <View style={styles.rail}>
      <Text variant="title5" style={styles.title}>
        A rail in a row
      </Text>
      <BrenmarList
        horizontal
        testID={`${id}-cards`}
        data={policies}
        keyExtractor={(_, index) => `${id}-${index}`}
        renderItem={({ item, index }) => <TrackedCard id={`${id}-${index}`} policy={item} isInRail />}
        contentContainerStyle={styles.cards}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  rail: { height: 150 },
  title: { marginHorizontal: 16, marginBottom: 8 },
  cards: { paddingLeft: 16 },
})
