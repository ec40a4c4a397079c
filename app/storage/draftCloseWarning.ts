import { warnBeforeClose } from '@zelto/platform/closeWarning'

/** The functions that end the running warnings, by the key of the draft that would be lost. */
const endWarnings = new Map<string, () => void>()

/**
 * Browsers lose the drafts of forms when the page is closed, so they ask the person before, as long as there is one. On phones
 * this does nothing.
 */
export const setCloseWarning = (key: string, hasDraft: boolean) => {
  const endWarning = endWarnings.get(key)
  if (hasDraft && !endWarning) endWarnings.set(key, warnBeforeClose())
  if (!hasDraft && endWarning) {
    endWarning()
    endWarnings.delete(key)
  }
}
