import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { ErrorIllustration } from '@/components/error-screen/ErrorIllustration'
import { Retry } from '@/components/icons/icons'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { useOnReconnect } from '@/core/requests/useOnReconnect'
import { PageHeader } from './PageHeader'

export function EmptyData({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  useOnReconnect(onPress)
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <PageHeader />
      <View style={styles.body}>
        <ErrorIllustration />
        <Text variant="title5">Sorry! Something went wrong!</Text>
        <Text variant="text2" color="$grey8">
          Error occurred while loading page
        </Text>
        <Button
          text="Reload"
          size="large"
          hierarchy="tertiary"
          iconType="leading"
          LeadingIcon={<Retry size={18} color={color.heartyRed} />}
          onPress={onPress}
          testID="empty-data-reload-button"
        />
      </View>
    </View>
  )
}

const styles = tokenStyles({
  page: { flex: 1, backgroundColor: '$white' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: '$2', paddingBottom: 48 },
})
