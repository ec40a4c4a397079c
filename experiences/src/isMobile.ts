import { platformName } from '@zelto/platform/name'

/** Whether this is the phone's app by all that a flow knows. The app in a browser is, too: its host says so. */
export const isMobile = () => platformName !== 'web'
