import { captureMessage } from '@zelto/platform/crashReporter'
import { isOwnAddress, openLink, withoutSecrets } from '@zelto/platform/links'
import { isAndroid } from '@zelto/platform/name'
import { openWebBrowser } from '@zelto/platform/webBrowser'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { PATIENT_WEBSITE_URL, PUBLIC_WEBSITE_DOMAIN, STAGING_WEBSITE_URL } from '../settings'

/** Opens an address outside the app. If that fails, a dialog says so. */
export const appSwitchToLink = async (url: string) => {
  captureMessage('Open webpage attempt', { extra: { url: withoutSecrets(url) } })
  try {
    // Android would bring the page back to this app, which is registered for the whole website. With the setting `LINK_HOSTS`, a
    // build can also be registered for the website of staging.
    const ownWebsites = [PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL]
    if (isAndroid() && isOwnAddress(url, ownWebsites)) await openWebBrowser(url)
    else await openLink(url)
  } catch {
    showDialog({
      title: messages.webpageNotOpenedTitle,
      message: messages.webpageNotOpened,
      values: { website: PUBLIC_WEBSITE_DOMAIN },
    })
  }
}
