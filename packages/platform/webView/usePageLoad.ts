import { useEffect, useEffectEvent, useReducer } from 'react'
import { whenOnShow } from '../appState'
import { loadReducer, startLoad } from './pageLoad'
import type { WebPageSource } from './types'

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
    if (needsReload) return whenOnShow(() => reload())
  }, [needsReload])

  return [load, dispatch] as const
}
