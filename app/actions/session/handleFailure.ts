import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { SUPPORT_EMAIL } from '../../settings'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertErrorOrOfflineMessage } from '../alerts'
import { sendErrorHandler } from '../statusHandlers'

/** Handles the failure of a request without a session: alert, store, and what the status calls for. */
export const handleFailure =
  (
    thrown: unknown,
    defaultText: MessageDescriptor,
    failure: (text: string) => StoreAction,
  ): AsyncAction<Promise<void>> =>
  async dispatch => {
    reportProgramError(thrown)
    const text = errorText(thrown, intlFormatMessage(defaultText, { supportEmail: SUPPORT_EMAIL }))
    await dispatch(alertErrorOrOfflineMessage(text))
    void dispatch(sendErrorHandler(errorStatus(thrown)))
    dispatch(failure(text))
  }
