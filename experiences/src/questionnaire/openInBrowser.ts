import { captureException } from '@zelto/platform/crashReporter'
import { openLink } from '@zelto/platform/links'

/**
 * Opens a URL in the browser, and on a website also a path of that site. The default for hosts that don't open the links of a
 * view themselves. A failure is only reported.
 */
export const openInBrowser = async (url: string) => {
  try {
    // Phones have no `location`, so that a path alone fails there.
    await openLink(new URL(url, globalThis.location?.href).href)
  } catch (error) {
    captureException(error)
  }
}
