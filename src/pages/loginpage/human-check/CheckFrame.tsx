import { StyleSheet } from 'react-native'
import WebView from 'react-native-webview'
import { CommonConstants } from '@/core/utils/CommonConstants'
import { type CheckNews, checkPage } from './checkPage'

const source = { html: checkPage, baseUrl: CommonConstants.baseUrl }

export const CheckFrame = ({ onNews }: { onNews: (news: CheckNews) => void }) => (
  <WebView
    source={source}
    originWhitelist={['*']}
    style={styles.frame}
    onMessage={({ nativeEvent }) => onNews(JSON.parse(nativeEvent.data))}
    onError={() => onNews({ type: 'error' })}
  />
)

const styles = StyleSheet.create({ frame: { backgroundColor: 'transparent' } })
