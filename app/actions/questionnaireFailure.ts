import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, reportProgramError } from '../api/apiError'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

/** The alerts for a questionnaire that can't be loaded, and for answers that can't be sent. */
const ALERTS = { load: messages.screenerNotLoaded, send: messages.screenerNotSent }

/**
 * Dispatch it when a questionnaire opens. Returns a function to call after a failure: it shows an alert, and logs out if the
 * session has ended. After a logout the function does nothing, because the failure no longer concerns anybody.
 */
export const questionnaireFailure =
  (): AsyncAction<(step: keyof typeof ALERTS, thrown?: unknown) => void> => (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    return (step, thrown) => {
      if (!isSameSession()) return
      reportProgramError(thrown)
      dispatch(alertError(intlFormatMessage(ALERTS[step])))
      void dispatch(loginErrorHandler(errorStatus(thrown)))
    }
  }
