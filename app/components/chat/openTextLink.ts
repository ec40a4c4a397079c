import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { normalizeTarget } from '../../navigation/normalizeTarget'
import { navigateTo } from '../../navigation/router'
import { IN_APP_WEB_BROWSER_ID } from '../../navigation/screenIds'

/** Opens an address that stands in a text: the app's own screens in the app, anything else outside of it. */
export const openTextLink = (url: string) => {
  if (normalizeTarget({ id: url }).id === IN_APP_WEB_BROWSER_ID) void appSwitchToLink(url)
  else navigateTo({ id: url })
}
