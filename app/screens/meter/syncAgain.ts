import { isIOS } from '@zelto/platform/name'
import { sessionCheck } from '../../actions/sessionCheck'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { type AsyncAction } from '../../store/actions'

/** iOS can't open another modal until the closing ones have disappeared. */
const CLOSING_MS = 1000

/** Opens the modal that syncs the meter. For a button of another modal, which has to begin to close before this call. */
export const syncAgain = (): AsyncAction => (_dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const openSyncModal = () => {
    if (isSameSession()) void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
  }
  if (isIOS()) setTimeout(openSyncModal, CLOSING_MS)
  else openSyncModal()
}
