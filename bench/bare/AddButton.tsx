import { useRef, useState } from 'react'
import { ActivityIndicator, Pressable, Text, View } from 'react-native'
import { ask } from './ask'
import { styles } from './styles'

/** The customer may tap on; then only the last count is asked for. */
const QUIET = 200

/** Steps as the shop's control does: it waits a moment, asks the cart, and rolls the count into place. */
export function AddButton({ id }: { id: string }) {
  const [count, setCount] = useState(0)
  const [isAsking, setIsAsking] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const step = (next: number) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      setCount(next)
      setIsAsking(true)
      const body = { customer_key: 'customer-1', product_id: id, quantity: next }
      void ask({ service: 'Cart', method: 'PUT', path: '/v1/update-cart/', body }).then(() =>
        setIsAsking(false),
      )
    }, QUIET)
  }

  if (count === 0) return <Face word="Add" onPress={() => step(1)} />
  return (
    <View testID="addToCart" style={[styles.button, styles.stepper]}>
      <Pressable style={styles.side} onPress={() => step(count - 1)}>
        <Text style={[styles.plus, styles.redWord]}>−</Text>
      </Pressable>
      <View style={styles.middle}>
        {isAsking ? (
          <ActivityIndicator size="small" color="grey" />
        ) : (
          <Text style={[styles.count, styles.rolling]}>{count}</Text>
        )}
      </View>
      <Pressable style={styles.side} onPress={() => step(count + 1)}>
        <Text style={[styles.plus, styles.redWord]}>+</Text>
      </Pressable>
    </View>
  )
}

export const NotifyButton = () => <Face word="Notify" look={styles.notify} ink={styles.redWord} />

type FaceProps = { word: string; look?: object; ink?: object; onPress?: () => void }

const Face = ({ word, look, ink, onPress }: FaceProps) => (
  <Pressable testID="addToCart" aria-label={word} style={[styles.button, look]} onPress={onPress}>
    <Text style={[styles.word, ink]}>{word}</Text>
    <Text style={[styles.plus, ink]}>+</Text>
  </Pressable>
)
