import { dismissesOverlay, opensOverlay } from './operations'
import { IN_APP_WEB_BROWSER_ID } from './screenIds'

export const navigateToInAppWebBrowserOverlay = opensOverlay(IN_APP_WEB_BROWSER_ID)

export const dismissInAppWebBrowserOverlay = dismissesOverlay(IN_APP_WEB_BROWSER_ID)
