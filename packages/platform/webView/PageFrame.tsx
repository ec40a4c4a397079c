import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { originOf } from '../links'
import type { WebViewHandle, WebViewProps } from './types'
import { WhileLoading } from './WhileLoading'

const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, backgroundColor: 'white' } })

/** What the pages of the local back end tell, since a browser keeps the pages of other sites to themselves. */
interface Said {
  /** The page has loaded, under this address. */
  ready?: string
  /** A link to this address was pressed. */
  link?: string
  /** What the page would tell a phone. */
  message?: string
}

/** How long after a load its page may take to say that it is ready. */
const PATIENCE_MS = 500

const withoutFragment = (address: string) => address.replace(/#.*/s, '')

type Props = Pick<
  WebViewProps,
  | 'name'
  | 'script'
  | 'siteScript'
  | 'onMessage'
  | 'onLoadStart'
  | 'onLoadEnd'
  | 'onAddress'
  | 'loading'
  | 'error'
> & {
  ref?: Ref<Pick<WebViewHandle, 'run'>>
  page: string
  onLink: (address: string) => void
  /** A redirect has led to another address. Gives whether the page may stay there. */
  onRedirect: (address: string) => boolean
}

/** One page in a frame, from its load on. */
export const PageFrame = ({
  ref,
  page,
  name,
  script,
  siteScript,
  onLink,
  onRedirect,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onAddress,
  loading,
  error,
}: Props) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [status, setStatus] = useState<'loading' | 'ready' | 'shown' | 'failed'>('loading')
  const siteOrigin = siteScript && originOf(siteScript.site)
  const isOfSite = originOf(page) === siteOrigin

  const run = (text: string, targetOrigin = '*') =>
    frame.current?.contentWindow?.postMessage({ run: text }, targetOrigin)
  useImperativeHandle(ref, () => ({ run }))

  const runSiteScript = useEffectEvent(() => {
    // The browser delivers it only if the page is still one of this site.
    if (siteScript?.script && isOfSite) run(siteScript.script, siteOrigin)
  })
  const hear = useEffectEvent(({ source, data }: MessageEvent<Said | undefined>) => {
    if (!source || source !== frame.current?.contentWindow) return
    const { ready, link, message } = data ?? {}
    if (message !== undefined) onMessage?.(message)
    if (link) onLink(link)
    if (!ready) return
    const mayStay = withoutFragment(ready) === withoutFragment(page) || onRedirect(ready)
    setStatus(mayStay ? 'ready' : 'failed')
    if (!mayStay) return
    onAddress?.(ready)
    runSiteScript()
    if (script) run(script)
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event)
    addEventListener('message', listener)
    return () => removeEventListener('message', listener)
  }, [])

  const runNewSiteScript = useEffectEvent(() => {
    if (status === 'ready') runSiteScript()
  })
  useEffect(() => runNewSiteScript(), [siteScript?.script])

  const tellStart = useEffectEvent(() => onLoadStart?.())
  useEffect(() => tellStart(), [])
  const tellEnd = useEffectEvent((hasLoaded: boolean) => onLoadEnd?.(hasLoaded))
  useEffect(() => {
    if (status !== 'loading') tellEnd(status !== 'failed')
  }, [status])

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const end = (next: 'shown' | 'failed') => setStatus(before => (before === 'loading' ? next : before))

  return (
    <>
      <iframe
        ref={frame}
        title={name}
        src={page}
        // Without the right to replace the app by another page.
        sandbox="allow-downloads allow-forms allow-same-origin allow-scripts"
        onLoad={() => {
          // A browser calls its own error page loaded, too. Only pages of the site are sure to say that they are ready.
          if (isOfSite) timer.current = setTimeout(end, PATIENCE_MS, 'failed')
          else end('shown')
        }}
        style={{ width: '100%', height: '100%', border: 0, display: 'block' }}
      />
      {(status === 'loading' || status === 'failed') && (
        <View style={styles.above}>
          {status === 'failed' ? (
            error
          ) : (
            <WhileLoading loading={loading} error={error} onLate={() => onLoadEnd?.(false)} />
          )}
        </View>
      )}
    </>
  )
}
