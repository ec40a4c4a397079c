import { captureMessage } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { openLink, withoutSecrets } from '@zelto/platform/links'
import { PUBLIC_WEBSITE_DOMAIN } from '../settings'

/** Hands an address to the system, or tells the person that it can't. */
export const appSwitchToLink = async (url: string) => {
  captureMessage('Open webpage attempt', { extra: { url: withoutSecrets(url) } })
  try {
    await openLink(url)
  } catch {
    alert(
      'Could not open webpage',
      `We could not open that webpage. Please try going directly to our website at ${PUBLIC_WEBSITE_DOMAIN}`,
      [{ text: 'OK' }],
    )
  }
}
