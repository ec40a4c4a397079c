import { dismissesOverlay, opensOverlay } from './operations'
import { IN_APP_WEB_BROWSER_ID, IN_APP_WEB_BROWSER_NAME } from './screenIds'

export const navigateToInAppWebBrowserOverlay = opensOverlay([IN_APP_WEB_BROWSER_ID, IN_APP_WEB_BROWSER_NAME])

export const dismissInAppWebBrowserOverlay = dismissesOverlay(IN_APP_WEB_BROWSER_ID)
