import { clearCookies } from '@zelto/platform/cookies'
import { captureException } from '@zelto/platform/crashReporter'
import { encryptedFlags, getEncryptedItem, setEncryptedItem } from '../../storage/encryptedItems'
import { withPatience } from './withPatience'

const { cookieOwner } = encryptedFlags

const clear = async (email: string) => {
  if ((await getEncryptedItem(cookieOwner)) === email) return
  try {
    await clearCookies()
    await setEncryptedItem(cookieOwner, email)
  } catch (error) {
    captureException(error)
  }
}

/**
 * To be called before a request that logs somebody in: its answer may bring cookies, which have to stay. Until then only the
 * e-mail address tells who it is. Never rejects.
 */
export const clearCookiesOfOthers = (email: string) => withPatience(clear(email))
