import { clearCookies } from '@zelto/platform/cookies'
import { captureException } from '@zelto/platform/crashReporter'
import { encryptedFlags, getEncryptedItem, setEncryptedItem } from '../../storage/encryptedItems'
import { waitForCleanup } from './waitForCleanup'

const { cookieOwner } = encryptedFlags

const clearUnlessOwner = async (email: string) => {
  if ((await getEncryptedItem(cookieOwner)) === email) return
  try {
    await clearCookies()
    await setEncryptedItem(cookieOwner, email)
  } catch (error) {
    captureException(error)
  }
}

/**
 * Deletes the phone's cookies unless they belong to the person with this e-mail address. Call this before the request of a login
 * or a sign-up: the response may set cookies of the new session, which a later call would delete. Never rejects.
 */
export const clearCookiesOfOthers = (email: string) => waitForCleanup(clearUnlessOwner(email))
