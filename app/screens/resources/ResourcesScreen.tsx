import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { type WebViewHandle } from '@zelto/platform/webView'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackButton, BarButton, iconColor, PANavigationBar } from '../../components/layout/PANavigationBar'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { SitePage } from '../webPages/SitePage'
import { resourceCenterJs } from './resourceCenterJs'
import { useWebViewHistory } from './useWebViewHistory'

const styles = StyleSheet.create({
  screen: { flex: 1 },
  menu: { paddingRight: Space[3] },
  column: { flex: 1, alignSelf: 'center', maxWidth: 598 },
})

interface Props extends ScreenProps {
  /** The part of a link after "/resources/". */
  resourcePath?: string
}

/** The resource centre: pages of the website about the treatment. The button at the top right opens the menu of the page. */
const ResourcesScreen = ({ componentId, resourcePath }: Props) => {
  useMainScreen(componentId)
  const close = useCloseScreen()
  const websiteURL = useSelector(selectWebsiteURL)
  const page = useRef<WebViewHandle>(null)
  const [isLoading, setIsLoading] = useState(true)
  const { path, isJustOpened, canGoBack, push, back } = useWebViewHistory(
    resourcePath ? `/resources/${resourcePath}` : '/resources',
  )
  const mayLoadInPlace = ({ pathname }: URL, isRedirect: boolean) => {
    if (pathname === path || isRedirect) return true
    // The website may send people from the page with which the screen has opened to its start page. That isn't a new page for "back".
    return isJustOpened && pathname === '/'
  }
  // A path is all that a page of the resource centre needs. Queries are dropped on purpose.
  const openPage = (address: string) => push(new URL(address).pathname)
  const title = useMessageText(messages.resourceCenter)
  return (
    <View style={styles.screen}>
      <PANavigationBar
        label={title}
        left={<BackButton onPress={canGoBack ? back : close} />}
        right={
          <BarButton
            labelMessage={messages.resourceCenterMenu}
            onPress={() => page.current?.run('toggleMenu();')}
            style={styles.menu}
          >
            {/* Only looks disabled while a page loads. In a browser, a button that is disabled loses the keyboard focus. */}
            <FontIcon name="menu" size={30} color={isLoading ? iconColor.disabled : iconColor.default} />
          </BarButton>
        }
      />
      <ScreenWidth style={styles.column}>
        <SitePage
          ref={page}
          name={title}
          address={new URL(path, websiteURL).href}
          script={resourceCenterJs}
          mayLoadInPlace={mayLoadInPlace}
          otherPages={openPage}
          onRedirectedAway={() => {
            // "Back" must not lead to a page that only redirects.
            if (canGoBack) back()
          }}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
        />
        {isLoading && <PATabLoadingOverlay />}
      </ScreenWidth>
    </View>
  )
}
ResourcesScreen.options = { topBar: { visible: false } }

export default ResourcesScreen
