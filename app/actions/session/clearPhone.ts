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

type Step = () => unknown

const always: Step[] = [
  // The recent searches.
  () => clientStoreMobile().logout(),
  () => disposeTransferSession(FILE_TRANSFER_SESSION_ID).catch(() => {}),
  () => identifyHelpCenterUser(undefined),
  () => setReportedUser(undefined),
  // The marketing service always needs somebody, so the phone takes the person's place.
  async () => marketing.changeUser(await device.getUniqueId()),
]

/** A successor has brought cookies (`clearCookiesOfOthers`), and analytics count them since the app has started. */
const unlessSuccessor: Step[] = [
  () => clearCookies().catch(() => {}),
  () => removeEncryptedItem(encryptedFlags.cookieOwner),
  forgetAnalyticsUser,
]

/** Whose session has ended by itself has read the banner all the same. */
const unlessEnded: Step[] = [() => storage.removeItem(URGENCY_BANNER_KEY)]

/** Deletes what a person leaves on the phone beside the store. No failure stops the rest. Never rejects. */
export const clearPhone = async (event: CleanupEvent) => {
  const { reason } = event
  const steps = [
    ...always,
    ...(reason === 'successor' ? [] : unlessSuccessor),
    ...(reason === 'end' ? [] : unlessEnded),
    ...logoutCleanups().map(cleanUp => () => cleanUp(event)),
  ]
  await Promise.all(steps.map(step => Promise.resolve().then(step).catch(captureException)))
}
