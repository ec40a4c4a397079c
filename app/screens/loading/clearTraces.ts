import { clearCookies } from '@zelto/platform/cookies'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { graphqlClient } from '../../api/graphqlClient'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { storeObject } from '../../store/storeObject'

/** So that the next start of the app doesn't trip over whatever kept this one from going on. */
export const clearTraces = async () => {
  const { store, persistor } = storeObject
  try {
    await clearCookies()
    await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
    await graphqlClient.clearStore()
    // A bad line shall cost nobody the login that is remembered.
    const { credentialsSaved, shouldAutoLogin, useBiometricAuth } = store.getState().appPreferences
    await persistor.purge({ appPreferences: { credentialsSaved, shouldAutoLogin, useBiometricAuth } })
  } catch {
    // There is nothing more to try.
  }
}
