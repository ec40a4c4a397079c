import { URGENCY_BANNER_KEY } from '@zelto/chat/banners/urgencyBannerKey'
import { forgetAnalyticsUser } from '@zelto/platform/analytics'
import { clearCookies } from '@zelto/platform/cookies'
import { captureException, setReportedUser } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { marketing } from '@zelto/platform/marketing'
import { storage } from '@zelto/platform/storage'
import { type CleanupEvent, logoutCleanups } from '../../api/logoutCleanups'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { encryptedFlags, removeEncryptedItem } from '../../storage/encryptedItems'

type Reason = CleanupEvent['reason']

/** The reasons for which a session has ended. The third one, "successor", is that somebody else has logged in. */
const END_OF_SESSION: Reason[] = ['logout', 'end']

interface Cleanup {
  run: () => unknown
  /** The reasons for which this cleanup runs. By default it always does. */
  onlyFor?: Reason[]
}

const CLEANUPS: Cleanup[] = [
  // The recent searches.
  { run: () => clientStoreMobile().logout() },
  { run: () => disposeTransferSession(FILE_TRANSFER_SESSION_ID) },
  { run: () => setReportedUser(undefined) },
  // The marketing service can't be without a user, so the id of the phone replaces that of the person.
  { run: async () => marketing.changeUser(await device.getUniqueId()) },

  // When somebody else has logged in, these are already their cookies. Those of the last person were deleted before the request
  // of the login (`clearCookiesOfOthers`).
  { run: clearCookies, onlyFor: END_OF_SESSION },
  { run: () => removeEncryptedItem(encryptedFlags.cookieOwner), onlyFor: END_OF_SESSION },
  // The analytics usually forget the last person as soon as the Login screen opens (`AutoLoginController`). A second reset would
  // separate the login from the events that led to it.
  { run: forgetAnalyticsUser, onlyFor: END_OF_SESSION },

  // When the person has dismissed the chat's urgency banner. After a session that has ended by itself, usually the same person
  // logs in again, and shouldn't see the banner a second time.
  { run: () => storage.removeItem(URGENCY_BANNER_KEY), onlyFor: ['logout', 'successor'] },
]

/**
 * Deletes what a session has left on the phone outside of the store. If a cleanup fails, the others go on, and the error is
 * reported. Never rejects.
 */
export const clearPhone = async (event: CleanupEvent) => {
  const cleanups = CLEANUPS.filter(({ onlyFor }) => !onlyFor || onlyFor.includes(event.reason)).map(
    ({ run }) => run,
  )
  const registeredCleanups = logoutCleanups().map(cleanUp => () => cleanUp(event))
  await Promise.all(
    [...cleanups, ...registeredCleanups].map(run => Promise.resolve().then(run).catch(captureException)),
  )
}
