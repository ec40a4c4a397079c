/*
 * Maps the contact and Zendesk support screens to their names, both under the logged-in wrapper
 * and without controllers.
 */
import * as names from '../../navigation/screenIds'
import ContactSupportScreen from '../../screens/help/ContactSupportScreen'
import ZendeskScreen from '../../screens/help/ZendeskScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

export const helpScreens = {
  [names.CONTACT_SUPPORT_SCREEN_NAME]: within(FullWidthLoggedInScreen, ContactSupportScreen),
  [names.ZENDESK_SCREEN_NAME]: within(FullWidthLoggedInScreen, ZendeskScreen),
}
