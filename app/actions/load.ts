import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, errorText, reportProgramError } from '../api/apiError'
import { type PAClient } from '../api/PAClient'
import { patientApi } from '../api/patientApi'
import { type AsyncAction, type StoreAction } from '../store/actions'
import { selectAuthToken } from '../store/slices/auth'
import { alertErrorOrOfflineMessage } from './alerts'
import { sessionCheck } from './sessionCheck'
import { errorHandler } from './statusHandlers'

type Dispatched = StoreAction | AsyncAction<unknown>

interface Load<Answer> {
  request?: () => Dispatched
  /** Gets the patient API with the session's own address and token. */
  run: (api: PAClient) => Promise<Answer>
  success?: (answer: Answer) => Dispatched
  /** Gets the server's text, or else the default one, and the HTTP status, if there is any. */
  failure?: (text: string, status?: number) => Dispatched
  defaultText?: MessageDescriptor
  /** Whether a failure also shows an alert. */
  showsAlert?: boolean
  handleStatus?: typeof errorHandler
}

/**
 * Loads or sends something, and tells the store when that starts, succeeds or fails. An answer that arrives after a
 * logout is dropped, and without a session nothing is sent. Never rejects: gives whether it succeeded.
 *
 *     load({
 *       request: loadGoalRequest,
 *       run: api => api.get<GoalAnswer>(GOAL_ENDPOINT),
 *       success: loadGoalSuccess,
 *       failure: loadGoalFailure,
 *       defaultText: messages.goalNotLoaded,
 *     })
 */
export const load =
  <Answer>({
    request,
    run,
    success,
    failure,
    defaultText,
    showsAlert = false,
    handleStatus = errorHandler,
  }: Load<Answer>): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Its refusal could end the session of the next person.
    if (!selectAuthToken(getState())) return false
    const isSameSession = sessionCheck(getState)
    if (request) dispatch(request() as StoreAction)
    try {
      const answer = await run(patientApi(getState()))
      if (!isSameSession()) return false
      if (success) await dispatch(success(answer) as AsyncAction<unknown>)
      return true
    } catch (thrown) {
      if (!isSameSession()) return false
      reportProgramError(thrown)
      const text = errorText(thrown, defaultText ? intlFormatMessage(defaultText) : '')
      if (failure) dispatch(failure(text, errorStatus(thrown)) as AsyncAction<unknown>)
      if (showsAlert) await dispatch(alertErrorOrOfflineMessage(text))
      await dispatch(handleStatus(errorStatus(thrown)))
      return false
    }
  }

/** For an answer that the store doesn't need: gives it to the caller, or false if the call fails. */
export const loadAnswer =
  <Answer>(options: Omit<Load<Answer>, 'success'>): AsyncAction<Promise<Answer | false>> =>
  async dispatch => {
    const answers: Answer[] = []
    const success = (answer: Answer) => () => answers.push(answer)
    return (await dispatch(load({ ...options, success }))) && answers[0]!
  }
