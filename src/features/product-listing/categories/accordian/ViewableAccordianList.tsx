import { type ComponentType, useState } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated'
import { AccordianItem, type AccordianRowProps } from './AccordianItem'

type Props<Row> = Omit<FlatListProps<Row>, 'data' | 'renderItem' | 'keyExtractor' | 'extraData'> & {
  data: Row[]
  HeaderComponent: ComponentType<AccordianRowProps<Row>>
  ContentComponent: ComponentType<AccordianRowProps<Row>>
}

/** Rows that open and close, one at a time, with the row in use kept in sight. */
export function ViewableAccordianList<Row extends { id: number | string }>({
  HeaderComponent,
  ContentComponent,
  viewabilityConfigCallbackPairs,
  ...list
}: Props<Row>) {
  const scrollView = useAnimatedRef<FlatList>()
  const scrollOffset = useScrollOffset(scrollView)
  const [firstViewability] = useState(viewabilityConfigCallbackPairs)
  const [openRow, setOpenRow] = useState<number | null>(null)

  const toggle = (index: number) => setOpenRow((open) => (open === index ? null : index))

  return (
    <FlatList
      {...list}
      ref={scrollView}
      scrollEventThrottle={16}
      viewabilityConfigCallbackPairs={firstViewability}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <AccordianItem
          item={item}
          index={index}
          openRow={openRow}
          onHeaderPressed={toggle}
          HeaderComponent={HeaderComponent}
          ContentComponent={ContentComponent}
          scrollView={scrollView}
          scrollOffset={scrollOffset}
        />
      )}
    />
  )
}
