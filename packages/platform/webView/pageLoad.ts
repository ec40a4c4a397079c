import { useEffect, useEffectEvent, useReducer } from 'react'
import { runWhenVisible } from '../appState'
import type { WebPageSource } from './types'

/** What has become of the page that a screen shows in a web view on a phone. (In a browser, see `PageFrame`.) */
export type LoadState =
  /** The first page is loading, and there is nothing to see yet. */
  | 'opening'
  /** The screen has asked for another address. The previous page stays on screen until the new one arrives. */
  | 'replacing'
  /** The load has ended. If no server has responded, `react-native-webview` itself shows the error. */
  | 'ended'
  /** The server has rejected the token, which had probably expired. The page loads again once there is a new token. */
  | 'unauthorized'
  /** The server has responded with a status of 500 or above. The error covers its response. */
  | 'serverError'
  /** The system has ended the page's process, usually to save memory. The page loads again once the app is on screen. */
  | 'unloaded'
  /** No page has ever loaded, and another attempt would probably fail in the same way. The error is shown. */
  | 'failed'

export interface PageLoad {
  state: LoadState
  /** What the native view has to load. */
  source: WebPageSource
  /** The React key of the native view. Another key replaces it by a new view, which loads the source from the beginning. */
  viewKey: number
}

export type LoadEvent =
  /** The screen asks for another address. */
  | { type: 'addressChanged'; source: WebPageSource }
  /** The page has to load again from the beginning, in a new native view. */
  | { type: 'reloaded'; source: WebPageSource }
  | { type: 'wentBack' }
  | { type: 'started' }
  /** The HTTP status is only known if it is an error. */
  | { type: 'ended'; httpStatus?: number }
  /** The page has redirected to an address that opens outside the web view. */
  | { type: 'redirectedAway' }
  | { type: 'processEnded' }

/** Without its process the native view has to go, because Android can't load anything into it any more. */
export const hasNativeView = (state: LoadState) => state !== 'unloaded' && state !== 'failed'

export const hasPage = (state: LoadState) => hasNativeView(state) && state !== 'opening'

export const showsError = (state: LoadState) => state === 'serverError' || state === 'failed'

export const isServerError = (httpStatus = 0) => httpStatus >= 500

/** The state after the end of a load. The screen has begun that, or the person by pressing a link. */
const stateAfterEnd = (state: LoadState, httpStatus?: number): LoadState => {
  if (isServerError(httpStatus)) return 'serverError'
  const isPageOfScreen = state === 'opening' || state === 'replacing'
  // The person may have typed something into a page that they have opened. So that never loads again by itself.
  if (!isPageOfScreen) return state
  return httpStatus === 401 ? 'unauthorized' : 'ended'
}

const startLoad = (source: WebPageSource, viewKey = 0): PageLoad => ({
  state: 'opening',
  source,
  viewKey,
})

const loadReducer = (load: PageLoad, event: LoadEvent): PageLoad => {
  const { state, viewKey } = load
  switch (event.type) {
    case 'addressChanged':
      // In the same native view the person can go back to the previous page.
      if (hasPage(state)) return { ...load, state: 'replacing', source: event.source }
      return startLoad(event.source, viewKey + 1)
    case 'reloaded':
      return startLoad(event.source, viewKey + 1)
    case 'wentBack':
      return state === 'serverError' ? { ...load, state: 'ended' } : load
    case 'started':
      // From the refusal, the person has gone on to another page, for example by logging in there. That page has to stay.
      return state === 'unauthorized' ? { ...load, state: 'ended' } : load
    case 'ended':
      return { ...load, state: stateAfterEnd(state, event.httpStatus) }
    case 'redirectedAway':
      if (!hasPage(state)) return { ...load, state: 'failed' }
      // The previous page stays on screen.
      return state === 'replacing' ? { ...load, state: 'ended' } : load
    case 'processEnded':
      return { ...load, state: hasPage(state) ? 'unloaded' : 'failed' }
  }
}

/**
 * Decides what the native web view of a phone loads, and when it loads that again by itself. The caller reports to `dispatch`
 * what the person and the native view do.
 */
export const usePageLoad = (source: WebPageSource) => {
  const [load, dispatch] = useReducer(loadReducer, source, startLoad)
  const { state } = load

  // If only the headers differ, such as a renewed token, they wait for the next load. A load at this moment would discard what
  // the person has typed into the page.
  if (source.uri !== load.source.uri) dispatch({ type: 'addressChanged', source })

  const token = source.headers?.Authorization
  const hasNewToken = !!token && token !== load.source.headers?.Authorization
  // A reload changes the state to "opening", so each reason causes only one.
  const needsReload = state === 'unloaded' || (state === 'unauthorized' && hasNewToken)
  const reload = useEffectEvent(() => dispatch({ type: 'reloaded', source }))
  useEffect(() => {
    // In the background the system might end the page's process once more.
    if (needsReload) return runWhenVisible(() => reload())
  }, [needsReload])

  return [load, dispatch] as const
}
