import { URGENCY_BANNER_KEY } from '@zelto/chat/banners/urgencyBannerKey'
import { forgetAnalyticsUser } from '@zelto/platform/analytics'
import { clearCookies } from '@zelto/platform/cookies'
import { captureException, setReportedUser } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { identifyHelpCenterUser } from '@zelto/platform/helpCenter'
import { marketing } from '@zelto/platform/marketing'
import { storage } from '@zelto/platform/storage'
import { type CleanupEvent, logoutCleanups } from '../../api/logoutCleanups'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { encryptedFlags, removeEncryptedItem } from '../../storage/encryptedItems'

interface Cleanup {
  run: () => unknown
  /** If the phone is cleaned up for this reason, the data stays. */
  except?: CleanupEvent['reason']
}

const CLEANUPS: Cleanup[] = [
  // The recent searches.
  { run: () => clientStoreMobile().logout() },
  { run: () => disposeTransferSession(FILE_TRANSFER_SESSION_ID).catch(() => {}) },
  { run: () => identifyHelpCenterUser(undefined) },
  { run: () => setReportedUser(undefined) },
  // The marketing service can't be without a user, so the id of the phone replaces that of the person.
  { run: async () => marketing.changeUser(await device.getUniqueId()) },

  // When somebody else has logged in, these are their cookies. Those of the last person were deleted before the request of the
  // login (`clearCookiesOfOthers`).
  { run: () => clearCookies().catch(() => {}), except: 'successor' },
  { run: () => removeEncryptedItem(encryptedFlags.cookieOwner), except: 'successor' },
  // The analytics usually forget the last person as soon as the Login screen opens (`AutoLoginController`). A second reset would
  // separate the login from the events that led to it.
  { run: forgetAnalyticsUser, except: 'successor' },

  // After a session that has ended by itself, usually the same person logs in again, and has dismissed the banner already.
  { run: () => storage.removeItem(URGENCY_BANNER_KEY), except: 'end' },
]

/**
 * Deletes what a session has left on the phone outside of the store. If a cleanup fails, the others go on, and the error is
 * reported. Never rejects.
 */
export const clearPhone = async (event: CleanupEvent) => {
  const cleanups = CLEANUPS.filter(({ except }) => except !== event.reason).map(({ run }) => run)
  const registeredCleanups = logoutCleanups().map(cleanUp => () => cleanUp(event))
  await Promise.all(
    [...cleanups, ...registeredCleanups].map(run => Promise.resolve().then(run).catch(captureException)),
  )
}
