import { useEffect, useEffectEvent, useRef } from 'react'
import { type CheckNews, checkPage } from './checkPage'

/** Gives the page what a web view of the apps gives it. */
const connection =
  '<script>window.ReactNativeWebView = { postMessage: (news) => parent.postMessage(news, "*") }</script>'

export function CheckFrame({ onNews }: { onNews: (news: CheckNews) => void }) {
  const frame = useRef<HTMLIFrameElement>(null)
  const tell = useEffectEvent(onNews)

  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) tell(JSON.parse(data))
    }
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  return <iframe ref={frame} title="Human verification" srcDoc={connection + checkPage} style={style} />
}

const style = { flex: 1, border: 0 }
