import { StatusBar, type StatusBarStyle } from 'react-native'
import { ToolBar, type ToolBarProps } from './ToolBar'

type Props = ToolBarProps & {
  statusBarColor?: string
  barStyle?: StatusBarStyle
  /** Without it the status bar stays as the host set it. */
  canNavigate?: boolean
}

export function BMHeader({ statusBarColor, barStyle = 'default', canNavigate = true, ...toolBar }: Props) {
  return (
    <>
      {canNavigate && <StatusBar backgroundColor={statusBarColor} barStyle={barStyle} />}
      <ToolBar {...toolBar} />
    </>
  )
}
