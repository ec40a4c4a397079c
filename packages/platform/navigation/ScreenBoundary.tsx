import { type ReactNode, useContext } from 'react'
import { Boundary } from '../boundary'
import { NotLoadedPage } from './NotLoadedPage'
import { dismissOverlay, shell } from './shell'
import { ScreenContext } from './useShell'

/**
 * Around a registered screen, but not around what works beside it: a screen that fails shows a page with "Try Again". An
 * overlay that fails closes, since an empty one could still receive all touches.
 */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => {
  const { key } = useContext(ScreenContext)
  const overlay = shell.get().overlays.find(each => each.key === key)
  return (
    <Boundary
      fallback={drawAnew => (overlay ? null : <NotLoadedPage onTryAgain={drawAnew} />)}
      onFailure={() => overlay && void dismissOverlay(overlay.id)}
    >
      {children}
    </Boundary>
  )
}
