import { captureException } from '@zelto/platform/crashReporter'
import { openLink } from '@zelto/platform/links'

/** Opens a path of the site around the questionnaire, for hosts that don't open it themselves. */
export const openPath = async (path: string) => {
  try {
    await openLink(new URL(path, globalThis.location?.href).href)
  } catch (error) {
    captureException(error)
  }
}
