import { StyleSheet, View } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import type { StyleProp, ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '@/components/header/BackButton'
import { BMHeader } from '@/components/header/BMHeader'
import { Text } from '@/components/text/Text'
import { host } from '@/core/host/host'

type Props = {
  headerName?: string
  themeColor: string
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

/** The page's header, which lies over its top. */
export function RMToolBar({ headerName, themeColor, style }: Props) {
  const { top } = useSafeAreaInsets()
  return (
    <Animated.View style={[styles.bar, { paddingTop: top, backgroundColor: themeColor }, style]}>
      {/* Under Android's status bar the colour stays when the rest of the bar fades. */}
      {host.platform === 'android' && (
        <View style={[styles.underStatusBar, { height: top, backgroundColor: themeColor }]} />
      )}
      <BMHeader
        backgroundColor="$transparent"
        barStyle="dark-content"
        leading={<BackButton />}
        titlePosition="center"
        title={
          <Text variant="title4" numberOfLines={1} testID="categoryName">
            {headerName}
          </Text>
        }
        trailing={<View style={styles.balance} />}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  underStatusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Keeps the title in the middle, with the back button on the other side.
  balance: { width: 24 },
})
