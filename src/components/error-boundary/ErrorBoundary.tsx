import { Component, type PropsWithChildren, type ReactNode } from 'react'
import { notify } from '@/core/reporting/notify'

type Props = PropsWithChildren<{
  /** What is drawn here. Something else is tried anew. */
  subject?: unknown
  /** Takes the place of what can't be drawn. */
  fallback?: (tryAgain: () => void) => ReactNode
  onFailure?: () => void
}>

/** Leaves out what cannot be drawn, such as a product whose record is odd, and keeps the page around it. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    notify(error)
    this.props.onFailure?.()
  }

  override componentDidUpdate({ subject }: Props) {
    if (this.state.hasFailed && subject !== this.props.subject) this.setState({ hasFailed: false })
  }

  override render() {
    const { children, fallback } = this.props
    return this.state.hasFailed ? fallback?.(() => this.setState({ hasFailed: false })) : children
  }
}
