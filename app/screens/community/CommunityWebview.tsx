import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAppeared } from '@zelto/platform/navigation'
import { type WebViewHandle } from '@zelto/platform/webView'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { setDefaultCommunityUrlPath } from '../../store/creators/communityWebUrl'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { PullToReload } from '../webPages/PullToReload'
import { SitePage } from '../webPages/SitePage'
import { communityAddress, type CommunityPlace } from './communityAddress'
import { usePicturePermissions } from './usePicturePermissions'
import { useTokenRenewal } from './useTokenRenewal'

const styles = StyleSheet.create({ fill: { flex: 1 }, column: { flex: 1, alignSelf: 'center' } })

const isCommunityPage = ({ pathname }: URL) => pathname.startsWith('/community')

interface Props extends CommunityPlace {
  /**
   * A part of the address of a post or a topic. Each link brings another text, so that a second press loads the page again. By default, the
   * time at which this component was mounted.
   */
  randomizer?: string
}

/** The community, a part of the programme's website. It is shown in a tab, and in a modal for a single post. */
export const CommunityWebview = ({ defaultPath, post, topics, randomizer }: Props) => {
  const dispatch = useDispatch()
  const websiteURL = useSelector(selectWebsiteURL)
  const pageTitle = useMessageText(messages.community)
  const [openedAt] = useState(() => String(Date.now()))
  const address = communityAddress(websiteURL, { defaultPath, post, topics }, randomizer ?? openedAt)

  // The app renders hidden tabs in advance. The page only loads when the person opens the tab for the first time. After a failed
  // load, it loads again when they come back.
  const [hasAppeared, setHasAppeared] = useState(false)
  const webView = useRef<WebViewHandle>(null)
  const hasLoadFailed = useRef(false)
  useAppeared(() => {
    setHasAppeared(true)
    if (hasLoadFailed.current) webView.current?.reload()
  })
  usePicturePermissions()
  useTokenRenewal()

  // Resets the start page that `loadCommunityWithUrlPath` may have set in the store.
  useEffect(() => () => void dispatch(setDefaultCommunityUrlPath()), [dispatch])

  const [isScrolledToTop, setIsScrolledToTop] = useState(true)
  const loadTransaction = useRef<ReturnType<typeof startTransaction>>(undefined)
  return (
    <View testID={tID('community-container')} style={styles.fill}>
      <UnseenHeading message={messages.community} />
      <ScreenWidth style={styles.column}>
        <PullToReload isEnabled={isScrolledToTop} onReload={() => webView.current?.reload()}>
          {hasAppeared && (
            <SitePage
              ref={webView}
              name={pageTitle}
              address={address}
              isTokenInPage
              // Links within the community load in this view. All others open another screen of the app or the browser.
              mayLoadInPlace={isCommunityPage}
              otherPages="router"
              onScroll={offsetY => setIsScrolledToTop(offsetY === 0)}
              onLoadStart={() => {
                loadTransaction.current = startTransaction({ name: TracingTransactionNames.community })
              }}
              onLoadEnd={hasLoaded => {
                hasLoadFailed.current = !hasLoaded
                loadTransaction.current?.finish()
              }}
            />
          )}
        </PullToReload>
      </ScreenWidth>
    </View>
  )
}
