/*
 * Passes one text for a thrown error first to the alert and then to the `failure` action, with the
 * reaction to its status started in between.
 */
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { SUPPORT_EMAIL } from '../../settings'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertErrorOrOfflineMessage } from '../alerts'
import { errorHandler } from '../statusHandlers'

/** Tells someone who isn't logged in what went wrong, and does whatever the status calls for. */
export const tellFailure =
  (thrown: unknown, attempted: string, failure: (text: string) => StoreAction): AsyncAction<Promise<void>> =>
  async dispatch => {
    reportProgramError(thrown)
    const text = errorText(
      thrown,
      `There was an issue ${attempted}. Please try again, and if this continues, contact us at ${SUPPORT_EMAIL}.`,
    )
    await dispatch(alertErrorOrOfflineMessage(text))
    // Not awaited, so `failure` is dispatched without waiting for the logout that a 401 or 429
    // starts here.
    void dispatch(errorHandler(errorStatus(thrown)))
    dispatch(failure(text))
  }
