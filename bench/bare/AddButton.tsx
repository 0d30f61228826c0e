import { useState } from 'react'
import { Pressable, Text } from 'react-native'
import { styles } from './styles'

/** A plain button that changes one number. */
export function AddButton({ word }: { word: string }) {
  const [count, setCount] = useState(0)
  return (
    <Pressable
      testID="addToCart"
      style={[styles.button, word === 'Notify' && styles.notify]}
      onPress={() => setCount(count + 1)}
    >
      <Text style={[styles.word, word === 'Notify' && styles.redWord]}>{count || word}</Text>
      <Text style={[styles.plus, word === 'Notify' && styles.redWord]}>+</Text>
    </Pressable>
  )
}
