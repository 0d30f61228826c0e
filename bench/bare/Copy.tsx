import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { ScrollView, Text, TextInput, type TextStyle, View } from 'react-native'
import { ask, type Request } from './ask'

/** A box, and the picture or the words that stand in it. */
export type Part = { style: object; picture?: string; text?: string; input?: string }

export type CopiedPage = {
  /** What the page asks for before it shows anything. */
  requests: Request[]
  parts: Part[]
  /** What it shows once another text has been typed. */
  partsAfterTyping?: Part[]
}

/** Shows what a page of the shop shows, and does nothing else. */
export function Copy({ requests, parts, partsAfterTyping = [] }: CopiedPage) {
  const [isAnswered, setIsAnswered] = useState(false)
  const first = parts.find(({ input }) => input !== undefined)
  const [text, setText] = useState(first?.input)
  useEffect(() => {
    void Promise.all(requests.map(ask)).then(() => setIsAnswered(true))
  }, [requests])

  const shown = text === first?.input ? parts : partsAfterTyping
  return (
    <View style={{ flex: 1 }}>
      <ScrollView>{isAnswered && shown.map((part, index) => <Drawn key={index} {...part} />)}</ScrollView>
      {first && isAnswered && (
        <TextInput value={text} onChangeText={setText} style={first.style as TextStyle} />
      )}
    </View>
  )
}

function Drawn({ style, picture, text }: Part) {
  if (picture) return <Image source={picture} style={style} />
  return text ? <Text style={style}>{text}</Text> : <View style={style} />
}
