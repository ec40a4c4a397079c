import { useEffect, useEffectEvent, useState } from 'react'
import type { WebViewProps } from './types'

/** How long after the browser's `load` event a page may take to report that it is ready. */
const READY_TIMEOUT_MS = 500

interface Options extends Pick<WebViewProps, 'onLoadStart' | 'onLoadEnd'> {
  /** Whether the page itself reports when it is ready. Only pages of the app's own site do. */
  reportsReady: boolean
}

/**
 * Finds out whether the page in an iframe has loaded, and reports that to the screen. The browser's `load` event isn't enough,
 * because it also comes for the browser's own error page. So a page that should report that it is ready, but doesn't, has failed.
 */
export const useFrameLoad = ({ reportsReady, onLoadStart, onLoadEnd }: Options) => {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading')

  const endLoad = (result: 'loaded' | 'failed') =>
    setStatus(current => (current === 'loading' ? result : current))
  /** For the `load` event of the iframe. Changes nothing if the page reports first. */
  const handleLoad = () => {
    if (reportsReady) setTimeout(endLoad, READY_TIMEOUT_MS, 'failed')
    else endLoad('loaded')
  }

  const reportStart = useEffectEvent(() => onLoadStart?.())
  useEffect(() => void reportStart(), [])
  const reportEnd = useEffectEvent((hasLoaded: boolean) => onLoadEnd?.(hasLoaded))
  useEffect(() => {
    if (status !== 'loading') reportEnd(status === 'loaded')
  }, [status])

  return { status, setStatus, handleLoad }
}
