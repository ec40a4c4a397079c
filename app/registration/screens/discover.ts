/*
 * Maps the discover screen to its name under the logged-in wrapper.
 */
import * as names from '../../navigation/screenIds'
import DiscoverScreen from '../../screens/discover/DiscoverScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * `pendingScreens` lists this name too.
 */
export const discoverScreens = {
  [names.DISCOVER_SCREEN_NAME]: within(FullWidthLoggedInScreen, DiscoverScreen),
}
