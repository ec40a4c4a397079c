import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { originOf } from '../links'
import type { WebViewHandle, WebViewProps } from './types'
import { useFrameMessages } from './useFrameMessages'
import { WhileLoading } from './WhileLoading'
import { withoutFragment } from './withoutFragment'

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' } })

type Status =
  | 'loading'
  /**
   * The browser has reported the end of the load. As it does so for its own error page, too, a page of the `siteScript`'s site has
   * to report itself that it is ready. Pages of other sites don't do that, and count as loaded.
   */
  | 'unconfirmed'
  | 'loaded'
  | 'failed'

/** How long after the browser a page of the site may take to report that it is ready. */
const READY_TIMEOUT_MS = 500

interface Props extends Omit<WebViewProps, 'ref' | 'source' | 'replaceLoad' | 'onCanGoBack' | 'testID'> {
  ref?: Ref<Pick<WebViewHandle, 'run'>>
  address: string
  /** The person has pressed a link to this address. The frame itself doesn't load it. */
  onLink: (address: string) => void
  /** Called when the server has redirected to this address. Returns whether the page there may be shown. */
  acceptRedirect: (address: string) => boolean
}

/** Shows one web page in an iframe. Another page needs another `PageFrame`. */
export const PageFrame = ({
  ref,
  address,
  name,
  script,
  siteScript,
  onLink,
  acceptRedirect,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onAddress,
  loading,
  error,
}: Props) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [status, setStatus] = useState<Status>('loading')
  const siteOrigin = siteScript && originOf(siteScript.site)
  const isOfSite = originOf(address) === siteOrigin

  const run = (text: string, targetOrigin = '*') =>
    frame.current?.contentWindow?.postMessage({ run: text }, targetOrigin)
  useImperativeHandle(ref, () => ({ run }))

  // Unlike `script`, which runs in the pages of all sites, this one runs only in those of its own site.
  const runSiteScript = () => {
    // If the page has moved on to another site since, the browser doesn't deliver the script there.
    if (siteScript?.script && isOfSite) run(siteScript.script, siteOrigin)
  }

  const handleReady = (readyAddress: string) => {
    const isRedirected = withoutFragment(readyAddress) !== withoutFragment(address)
    if (isRedirected && !acceptRedirect(readyAddress)) return setStatus('failed')
    setStatus('loaded')
    onAddress?.(readyAddress)
    runSiteScript()
    if (script) run(script)
  }
  useFrameMessages(frame, ({ ready, link, message }) => {
    if (message !== undefined) onMessage?.(message)
    if (link) onLink(link)
    if (ready) handleReady(ready)
  })

  const updateSiteScript = useEffectEvent(() => {
    if (status === 'loaded') runSiteScript()
  })
  useEffect(() => updateSiteScript(), [siteScript?.script])

  useEffect(() => {
    if (status !== 'unconfirmed') return
    const timer = setTimeout(() => setStatus('failed'), READY_TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [status])

  const reportStart = useEffectEvent(() => onLoadStart?.())
  useEffect(() => reportStart(), [])
  const reportEnd = useEffectEvent((hasLoaded: boolean) => onLoadEnd?.(hasLoaded))
  useEffect(() => {
    if (status === 'loaded' || status === 'failed') reportEnd(status === 'loaded')
  }, [status])

  const statusAfterLoad = isOfSite ? 'unconfirmed' : 'loaded'
  return (
    <>
      <iframe
        ref={frame}
        title={name}
        src={address}
        // Without "allow-top-navigation", so that the page can't replace the app.
        sandbox="allow-downloads allow-forms allow-same-origin allow-scripts"
        // The page may have reported already that it is ready.
        onLoad={() => setStatus(current => (current === 'loading' ? statusAfterLoad : current))}
        style={{ width: '100%', height: '100%', border: 0, display: 'block' }}
      />
      {status === 'failed' && <View style={styles.cover}>{error}</View>}
      {(status === 'loading' || status === 'unconfirmed') && (
        <View style={styles.cover}>
          <WhileLoading loading={loading} error={error} onTimeout={() => onLoadEnd?.(false)} />
        </View>
      )}
    </>
  )
}
