import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { host } from '@/core/host/host'
import { BackButton } from '../header/BackButton'
import { PlainText } from '../text/PlainText'
import LegacyColors from '../tokens/LegacyColors'

type Props = { showNavigationBar?: boolean; pageTitle?: string; children?: ReactNode }

/** Frames a page that the host opens as a screen of its own: the way back closes that screen. */
export function PageView({ showNavigationBar = true, pageTitle = '', children }: Props) {
  return (
    <>
      {showNavigationBar && <AppBarBrenmar title={pageTitle} backNavigationHandler={host.closeScreen} />}
      {children}
    </>
  )
}

type BarProps = { title: string; backNavigationHandler: () => void }

/** The bar of a page that is a whole screen of the host's. */
export function AppBarBrenmar({ title, backNavigationHandler }: BarProps) {
  const isAndroid = host.platform === 'android'
  const color = isAndroid ? '#fff' : '#323232'
  return (
    <View style={[styles.bar, isAndroid ? styles.appBar_android : styles.appBar_ios]}>
      <BackButton iconColor={color} onPress={backNavigationHandler} style={styles.back} />
      <PlainText numberOfLines={1} style={[styles.title, { color }]}>
        {title}
      </PlainText>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: 56, justifyContent: 'center', paddingHorizontal: 56 },
  appBar_android: { backgroundColor: LegacyColors.GREY[100] },
  appBar_ios: {
    backgroundColor: LegacyColors.WHITE,
    shadowColor: 'transparent',
    borderBottomWidth: 1,
    borderBottomColor: LegacyColors.GREY[300],
  },
  back: { position: 'absolute', left: 16 },
  title: { textAlign: 'center', fontSize: 16, fontFamily: 'lato-bold' },
})
