import { StyleSheet, View } from 'react-native'
import type { ContextValues } from '@/framework/tracking/records/models'
import type { WidgetsMap } from '../data/records'
import { pdpWidgets, type WidgetType, type WidgetView } from './pdpWidgets'
import { TrackedWidget } from './TrackedWidget'

type Props = {
  type: WidgetType
  widgetsMap: WidgetsMap
  product: ContextValues['product']
  bringIntoSight: () => void
  /** Whether it is the one below the masthead, over whose foot it reaches. */
  isFirst: boolean
}

/** One widget below the masthead, or nothing where it has nothing to tell. */
export function WidgetRow({ type, widgetsMap, product, bringIntoSight, isFirst }: Props) {
  const { isVisible, View: Widget, id, name, isAboutOthers }: WidgetView = pdpWidgets[type]
  const record = widgetsMap[type]
  if (!isVisible(record)) return null
  return (
    <View style={[styles.row, isFirst && styles.first]}>
      <TrackedWidget id={id} name={name} product={isAboutOthers ? undefined : product}>
        <Widget record={record} bringIntoSight={bringIntoSight} />
      </TrackedWidget>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { marginBottom: 16 },
  first: {
    marginTop: -30,
    paddingTop: 16,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: 'white',
  },
})
