import { type ReactNode, useContext } from 'react'
import { ErrorBoundary } from '../boundary'
import { NotLoadedPage } from './page/NotLoadedPage'
import { ScreenContext } from './ScreenContext'
import { dismissOverlay } from './shell'
import { shellState } from './shellState'

/**
 * Goes around each registered screen. If the screen throws an error while it renders, a page with "Try again" takes its place.
 * An overlay is closed instead: an empty one could still intercept all touches.
 */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => {
  const { key } = useContext(ScreenContext)
  const overlay = shellState.get().overlays.find(each => each.key === key)
  return (
    <ErrorBoundary
      fallback={renderAgain => (overlay ? null : <NotLoadedPage onTryAgain={renderAgain} />)}
      onFailure={() => overlay && void dismissOverlay(overlay.id)}
    >
      {children}
    </ErrorBoundary>
  )
}
