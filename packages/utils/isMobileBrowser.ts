import { platformName } from '@zelto/platform/name'

/** Whether the page is open in a phone's browser. False in the app that is installed on a phone. */
export const isMobileBrowser = () => platformName === 'web' && /Mobi/.test(navigator.userAgent)
