import './furtherPages'
import { AppRegistry } from 'react-native'
import { launch, launched } from './connect'

type Shown = { unmount(): void }

const open = (initialProps: object) =>
  AppRegistry.runApplication('App', {
    initialProps,
    rootTag: document.getElementById('root'),
  }) as unknown as Shown

let shown = open(launched)
let opened = 1

/** Closes the page and opens one in the same runtime, as the host app does all day. */
Object.assign((window as any).host, {
  open(page: string, props: object = {}) {
    shown.unmount()
    shown = open(launch(page, { hashCode: `preview-${++opened}`, ...props }))
  },
})
