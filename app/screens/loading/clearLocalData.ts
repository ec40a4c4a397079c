import { clearCookies } from '@zelto/platform/cookies'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { graphqlClient } from '../../api/graphqlClient'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { storeObject } from '../../store/storeObject'

/** Deletes stored data that may have kept the profile from loading, so that the next start of the app can succeed. */
export const clearLocalData = async () => {
  const { store, persistor } = storeObject
  try {
    await clearCookies()
    await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
    await graphqlClient.clearStore()
    // The saved login stays usable: the cause may just be a bad connection.
    const { credentialsSaved, shouldAutoLogin, useBiometricAuth } = store.getState().appPreferences
    // Whoever uses the phone next must not get this person's notifications, nor this person those that are turned off.
    const { person, isTurnedOff, isRegistered, address, hasOldAddress } = store.getState().notifications
    await persistor.purge({
      appPreferences: { credentialsSaved, shouldAutoLogin, useBiometricAuth },
      notifications: { person, isTurnedOff, isRegistered, address, hasOldAddress },
    })
  } catch {
    // The next start of the app is tried with whatever is left.
  }
}
