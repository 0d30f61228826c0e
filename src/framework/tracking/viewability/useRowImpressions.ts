import { useEffect, useEffectEvent, useState } from 'react'
import { viewabilityConfig as sharedViewabilityConfig } from './viewabilityConfig'
import { RowsInView } from './RowsInView'
import { useRowsInView } from './useRowsInView'

type Rows<Item> = { data: readonly Item[]; keyExtractor: (item: Item, index: number) => string }

/** Calls back each time a row has come into view. Gives the rule for `viewabilityConfigCallbackPairs`. */
export function useRowImpressions<Item>(
  { data, keyExtractor }: Rows<Item>,
  onSeen: (item: Item, index: number) => void,
  viewabilityConfig = sharedViewabilityConfig,
) {
  const [rows] = useState(() => new RowsInView(viewabilityConfig.minimumViewTime))
  const tell = useEffectEvent((key: string) => {
    const index = data.findIndex((item, place) => keyExtractor(item, place) === key)
    if (index !== -1) onSeen(data[index]!, index)
  })
  useEffect(() => rows.listen((key) => tell(key)), [rows])
  useEffect(() => () => rows.show([]), [rows])
  return useRowsInView(rows, { data, keyExtractor }, viewabilityConfig)
}
