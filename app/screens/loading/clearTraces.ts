import { clearCookies } from '@zelto/platform/cookies'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { graphqlClient } from '../../api/graphqlClient'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { storeObject } from '../../store/storeObject'

/** So that the next start of the app doesn't trip over whatever kept this one from going on. */
export const clearTraces = async () => {
  try {
    await clearCookies()
    await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
    await graphqlClient.clearStore()
    await storeObject.persistor.purge()
  } catch {
    // There is nothing more to try.
  }
}
