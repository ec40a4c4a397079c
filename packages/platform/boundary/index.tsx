import { Component, type ReactNode } from 'react'
import { captureException } from '../crashReporter'

interface Props {
  children: ReactNode
  /** Returns what is shown in place of the children after an error. Nothing is shown by default. */
  fallback?: (renderAgain: () => void) => ReactNode
  onFailure?: () => void
}

/**
 * An error boundary: if a child throws an error while it renders, only the children disappear, and the error is
 * reported.
 */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true })
  state = { hasFailed: false }

  componentDidCatch(error: unknown) {
    captureException(error)
    this.props.onFailure?.()
  }

  /** Tries to render the children again, after their data have changed, for example. */
  renderAgain = () => this.setState({ hasFailed: false })

  render() {
    const { children, fallback } = this.props
    return this.state.hasFailed ? fallback?.(this.renderAgain) : children
  }
}
