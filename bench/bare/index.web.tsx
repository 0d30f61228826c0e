import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { AppRegistry, StyleSheet } from 'react-native'
import type { BareCell } from './cells'
import { Cell } from './Cell'

const { cells } = window as unknown as { cells: BareCell[] }

/** Draws as far ahead as the shop's list, and like it only once the first screen is there. */
const BareListing = () => {
  const [isFirstScreenDrawn, setIsFirstScreenDrawn] = useState(false)
  return (
    <FlashList
      data={cells}
      drawDistance={isFirstScreenDrawn ? 500 : 0}
      onLoad={() => requestIdleCallback(() => setIsFirstScreenDrawn(true))}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Cell cell={item} />}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

// The room that the toolbar, the filters and the number of items take in the shop.
const styles = StyleSheet.create({ list: { marginTop: 48 }, content: { paddingTop: 98, paddingBottom: 150 } })

AppRegistry.registerComponent('Bare', () => BareListing)
AppRegistry.runApplication('Bare', { rootTag: document.getElementById('root') })
