import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { BackButton } from '@/components/header/BackButton'
import { BMHeader } from '@/components/header/BMHeader'
import { SearchButton } from '@/shop/mastheads/SearchButton'
import { listingPageEvents } from '../analytics/listingPageEvents'

type Props = {
  toolBarStyle: AnimatedStyle<ViewStyle>
  mastheadStyle: StyleProp<AnimatedStyle<ViewStyle>>
  title: ReactNode
  selectedCategoryId: number
  statusBarColor: string
  /** The masthead: what the scrolling slides away. */
  children: ReactNode
}

/** The listing's toolbar, and the masthead under it. */
export function AnimatedHeader({
  title,
  selectedCategoryId,
  statusBarColor,
  toolBarStyle,
  mastheadStyle,
  children,
}: Props) {
  return (
    <View style={styles.header}>
      <Animated.View style={toolBarStyle}>
        <BMHeader
          backgroundColor="$transparent"
          statusBarColor={statusBarColor}
          barStyle="dark-content"
          leading={<BackButton />}
          title={title}
          trailing={
            <SearchButton selectedCategoryId={selectedCategoryId} report={listingPageEvents.searchPressed} />
          }
        />
      </Animated.View>
      <Animated.View style={[styles.masthead, mastheadStyle]}>{children}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  masthead: { overflow: 'hidden', boxShadow: '0 1px 3px #0000001F' },
})
