import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { originOf } from '../links'
import type { WebViewHandle, WebViewProps } from './types'
import { useFrameLoad } from './useFrameLoad'
import { useFrameMessages } from './useFrameMessages'
import { WhileLoading } from './WhileLoading'
import { withoutFragment } from './withoutFragment'

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' } })

interface Props extends Omit<WebViewProps, 'ref' | 'source' | 'replaceLoad' | 'onCanGoBack' | 'testID'> {
  ref?: Ref<Pick<WebViewHandle, 'run'>>
  address: string
  /** The person has pressed a link to this address. The frame itself doesn't load it. */
  onLink: (address: string) => void
  /** Called when the server has redirected to this address. Returns whether the page there may be shown. If not, the error is. */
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
  const siteOrigin = siteScript && originOf(siteScript.site)
  const isOfSite = originOf(address) === siteOrigin
  const { status, setStatus, handleLoad } = useFrameLoad({ reportsReady: isOfSite, onLoadStart, onLoadEnd })

  const run = (text: string, targetOrigin = '*') =>
    frame.current?.contentWindow?.postMessage({ run: text }, targetOrigin)
  useImperativeHandle(ref, () => ({ run }))

  // Unlike `script`, which runs in the pages of all sites, this one runs only in those of its own site.
  const runSiteScript = () => {
    // If the page has moved on to another site since, the browser doesn't deliver the script there.
    if (siteScript?.script && isOfSite) run(siteScript.script, siteOrigin)
  }

  /** The page has reported that it is ready. It is shown then, even if that comes so late that the load has counted as failed. */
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

  return (
    <>
      <iframe
        ref={frame}
        title={name}
        src={address}
        // Without "allow-top-navigation", so that the page can't replace the app.
        sandbox="allow-downloads allow-forms allow-same-origin allow-scripts"
        onLoad={handleLoad}
        style={{ width: '100%', height: '100%', border: 0, display: 'block' }}
      />
      {status === 'failed' && <View style={styles.cover}>{error}</View>}
      {status === 'loading' && (
        <View style={styles.cover}>
          {/* After half a minute the person sees the error, but the page may still load. */}
          <WhileLoading loading={loading} error={error} onTimeout={() => onLoadEnd?.(false)} />
        </View>
      )}
    </>
  )
}
