import { Component, type ReactNode } from 'react'
import { captureException } from '../crashReporter'

interface Props {
  children: ReactNode
  /** What takes the place of a part that has failed. Nothing, if it is left out. */
  fallback?: (drawAnew: () => void) => ReactNode
  onFailure?: () => void
}

/** Keeps an error that happens while its children are drawn from taking away anything but them, and reports it. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true })
  state = { hasFailed: false }

  componentDidCatch(error: unknown) {
    captureException(error)
    this.props.onFailure?.()
  }

  drawAnew = () => this.setState({ hasFailed: false })

  render() {
    const { children, fallback } = this.props
    return this.state.hasFailed ? fallback?.(this.drawAnew) : children
  }
}
