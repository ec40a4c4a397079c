import { platformName } from '@zelto/platform/name'

/** Whether the app runs in the browser of a phone. */
export const isMobileBrowser = () => platformName === 'web' && /Mobi/.test(navigator.userAgent)
