import { captureException } from '@zelto/platform/crashReporter'
import { openLink } from '@zelto/platform/links'

/** Opens a URL, or a path of the current website, outside of the app. For hosts that don't handle their links themselves. */
export const openPath = async (path: string) => {
  try {
    await openLink(new URL(path, globalThis.location?.href).href)
  } catch (error) {
    captureException(error)
  }
}
