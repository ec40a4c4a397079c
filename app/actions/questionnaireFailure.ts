import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, reportProgramError } from '../api/apiError'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

const TEXTS = { load: messages.screenerNotLoaded, send: messages.screenerNotSent }

/** To be dispatched when a questionnaire opens. Gives a function that says what has failed, unless the session is over. */
export const questionnaireFailure =
  (): AsyncAction<(step: keyof typeof TEXTS, thrown?: unknown) => void> => (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    return (step, thrown) => {
      if (!isSameSession()) return
      reportProgramError(thrown)
      dispatch(alertError(intlFormatMessage(TEXTS[step])))
      void dispatch(loginErrorHandler(errorStatus(thrown)))
    }
  }
