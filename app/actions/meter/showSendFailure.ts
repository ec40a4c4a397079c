import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'
import {
  dismissZeltoMeterConnectingModal,
  navigateToZeltoMeterSyncOfflineModal,
} from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { zeltoMeterSyncFailure } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { preventIgnoring } from '../../store/slices/alerts'
import { selectHasSyncFailed } from '../../store/slices/zeltoMeter'
import { type SendFailure } from './sendBatch'

/** Usually the app's banner ignores that the phone is offline. Here the person has to learn why their readings weren't sent. */
const alertOffline = () => alertError(preventIgnoring(intlFormatMessage(messages.noInternet)))

/** Says that readings still have to be sent, unless they were sent or another sync has started in the meantime. */
const openOfflineModal = () => {
  if (selectHasSyncFailed(currentStore().getState())) void navigateToZeltoMeterSyncOfflineModal()
}

const reportFailure = (failure: SendFailure) => {
  const isRefused = failure === 'refused'
  logEventZeltoMeterError(isRefused ? 'Sync Success Generic Error' : 'Sync Success Offline Error')
  captureException(
    new Error(isRefused ? 'Zelto Meter Sync Success Error' : 'Zelto Meter synced while offline'),
  )
}

/**
 * Tells the person that the records which were just read from the meter weren't accepted. `isAwaited` says that the person is
 * waiting for the result. If not, nothing opens before all other windows are closed.
 */
export const showSendFailure =
  (failure: SendFailure, { isAwaited }: { isAwaited: boolean }): AsyncAction =>
  dispatch => {
    reportFailure(failure)
    if (failure === 'offline') dispatch(alertOffline())
    // Closes first, because it would say of this failure that no meter was found.
    void dismissZeltoMeterConnectingModal()
    dispatch(zeltoMeterSyncFailure())

    // `sendBatch` has already shown why the readings were refused.
    if (failure === 'refused') return
    if (isAwaited) openOfflineModal()
    else whenNoWindowIsOpen(openOfflineModal)
  }
