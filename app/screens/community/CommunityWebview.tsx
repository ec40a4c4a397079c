import { useMessageText } from '@zelto/components/text/useMessageText'
import { isAndroid, isIOS } from '@zelto/platform/name'
import { useAppeared } from '@zelto/platform/navigation'
import { type WebViewHandle } from '@zelto/platform/webView'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  requestCameraPermissions,
  requestPhotoLibraryPermissions,
} from '../../actions/pictures/picturePermissions'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { setDefaultCommunityUrlPath } from '../../store/creators/communityWebUrl'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { PullToReload } from '../webPages/PullToReload'
import { SitePage } from '../webPages/SitePage'
import { communityAddress, type CommunityPlace } from './communityAddress'
import { useTokenRenewal } from './useTokenRenewal'

const styles = StyleSheet.create({ fill: { flex: 1 }, column: { flex: 1, alignSelf: 'center' } })

/** People put photos into their posts. */
const askForPictures = async () => {
  await requestCameraPermissions()
  await requestPhotoLibraryPermissions()
}

const isInCommunity = ({ pathname }: URL) => pathname.startsWith('/community')

interface Props extends CommunityPlace {
  randomizer?: string
}

/** The community of the website, in its tab or in a modal. */
export const CommunityWebview = ({ defaultPath, post, topics, randomizer }: Props) => {
  const dispatch = useDispatch()
  const websiteURL = useSelector(selectWebsiteURL)
  const page = useRef<WebViewHandle>(null)
  const [isAtTop, setIsAtTop] = useState(true)
  const address = useMemo(
    () => communityAddress(websiteURL, { defaultPath, post, topics }, randomizer),
    [websiteURL, defaultPath, post, topics, randomizer],
  )

  useTokenRenewal()
  // A tab is drawn before anybody opens it. Its page would only take time from the first screen.
  const [hasAppeared, setAppeared] = useState(false)
  const hasFailed = useRef(false)
  useAppeared(() => {
    setAppeared(true)
    if (hasFailed.current) page.current?.reload()
    if (isIOS()) void askForPictures()
  })
  useEffect(() => {
    if (isAndroid()) void askForPictures()
    return () => void dispatch(setDefaultCommunityUrlPath())
  }, [dispatch])

  const name = useMessageText(messages.community)
  const transaction = useRef<ReturnType<typeof startTransaction>>(undefined)
  return (
    <View testID={tID('community-container')} style={styles.fill}>
      <UnseenHeading message={messages.community} />
      <ScreenWidth style={styles.column}>
        <PullToReload isEnabled={isAtTop} onReload={() => page.current?.reload()}>
          {hasAppeared && (
            <SitePage
              ref={page}
              name={name}
              address={address}
              isTokenInPage
              mayLoadInPlace={isInCommunity}
              otherPages="router"
              onScroll={offsetY => setIsAtTop(offsetY === 0)}
              onLoadStart={() => {
                transaction.current = startTransaction({ name: TracingTransactionNames.community })
              }}
              onLoadEnd={hasLoaded => {
                hasFailed.current = !hasLoaded
                transaction.current?.finish()
              }}
            />
          )}
        </PullToReload>
      </ScreenWidth>
    </View>
  )
}
