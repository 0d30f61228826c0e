import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'

type Record = {
  eventName: string
  viewType?: string
  impressionType?: string
  interactionName?: string
  path?: string
}

async function readRecords(): Promise<Record[]> {
  const requests = await (await fetch('/grocer/-/requests')).json()
  return requests.filter(({ service }: any) => service === 'EventBus').map(({ body }: any) => body)
}

const textOf = ({ eventName, viewType, impressionType, interactionName, path }: Record) =>
  [eventName, viewType ?? impressionType ?? interactionName, path].filter(Boolean).join(' · ')

/** The newest records that arrived at the event bus, over the end of the page. */
export function Records() {
  const [records, setRecords] = useState<Record[]>([])
  useEffect(() => {
    const timer = setInterval(() => void readRecords().then(setRecords), 500)
    return () => clearInterval(timer)
  }, [])

  return (
    <View style={styles.panel}>
      <Text variant="title9" color="$white">
        {records.length} records so far
      </Text>
      {records.slice(-8).map((record, index) => (
        <Text key={index} variant="text3" color="$white" numberOfLines={1}>
          {textOf(record)}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // Presses reach the cards below.
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 2,
    padding: 12,
    backgroundColor: 'rgba(13,13,14,0.85)',
    pointerEvents: 'none',
  },
})
