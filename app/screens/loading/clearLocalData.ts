import { clearCookies } from '@zelto/platform/cookies'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { reportProgramError } from '../../api/apiError'
import { graphqlClient } from '../../api/graphqlClient'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { storeObject } from '../../store/storeObject'

/**
 * Deletes stored data that may have kept the profile from loading, so that the next start of the app can succeed: cookies, downloaded
 * files, cached responses, and most of what the app has remembered about its use. What still has to be sent, such as readings, stays.
 */
export const clearLocalData = async () => {
  const { store, persistor } = storeObject
  try {
    await clearCookies()
    await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
    await graphqlClient.clearStore()
    // The saved login is kept, because the reason may just be a bad connection.
    const { credentialsSaved, shouldAutoLogin, useBiometricAuth } = store.getState().appPreferences
    // The fields about notifications say who gets them on this phone. Without them, the next person could get those of this
    // one, and this person those that they have turned off.
    const { person, isTurnedOff, isRegistered, address, hasOldAddress } = store.getState().notifications
    await persistor.purge({
      appPreferences: { credentialsSaved, shouldAutoLogin, useBiometricAuth },
      notifications: { person, isTurnedOff, isRegistered, address, hasOldAddress },
    })
  } catch (thrown) {
    // After a failure, the next start of the app has to do with the data that are left.
    reportProgramError(thrown)
  }
}
