/*
 * Maps the community, resources and two web view screens to their names, all under the logged-in
 * wrapper.
 */
import * as names from '../../navigation/screenIds'
import CommunityScreen from '../../screens/community/CommunityScreen'
import ResourcesScreen from '../../screens/resources/ResourcesScreen'
import WebviewScreen from '../../screens/webPages/WebviewScreen'
import ZeltoWebviewScreen from '../../screens/webPages/ZeltoWebviewScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * COMMUNITY_SCREEN_NAME is also in `pendingScreens`, with the placeholder page. `sessionScreens`
 * spreads this group last, so its entries would win over an equal key from another group.
 */
export const webPageScreens = {
  [names.COMMUNITY_SCREEN_NAME]: within(FullWidthLoggedInScreen, CommunityScreen),
  [names.RESOURCES_SCREEN_NAME]: within(FullWidthLoggedInScreen, ResourcesScreen),
  [names.WEBVIEW_SCREEN_NAME]: within(FullWidthLoggedInScreen, WebviewScreen),
  [names.ZELTO_WEBVIEW_SCREEN_NAME]: within(FullWidthLoggedInScreen, ZeltoWebviewScreen),
}
