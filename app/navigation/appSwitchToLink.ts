import { captureMessage } from '@zelto/platform/crashReporter'
import { openLink, withoutSecrets } from '@zelto/platform/links'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { PUBLIC_WEBSITE_DOMAIN } from '../settings'

/** Opens an address outside the app. If that fails, a dialog says so. */
export const appSwitchToLink = async (url: string) => {
  captureMessage('Open webpage attempt', { extra: { url: withoutSecrets(url) } })
  try {
    await openLink(url)
  } catch {
    showDialog({
      title: messages.webpageNotOpenedTitle,
      message: messages.webpageNotOpened,
      values: { website: PUBLIC_WEBSITE_DOMAIN },
    })
  }
}
