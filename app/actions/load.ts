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

// Answers may arrive in another order than they were asked for. So each call gets a number when it starts, and each change gets one
// when the back end has confirmed it.
let lastNumber = 0
/** The highest number of an answer or a change so far, by what it is about. Answers to calls with a lower number are outdated. */
const newestNumbers = new Map<string, number>()

interface LoadOptions<Answer> {
  /** Returns an action to dispatch before the call. */
  request?: () => Dispatched
  /**
   * What the answer is about, such as "tasks". An outdated answer is dropped: one that arrives after the answer to a later call about
   * the same, or after a call that `changes` the same.
   */
  about?: string
  /** What the call changes at the back end. Its `success` has to load that again, because answers to earlier loads are dropped. */
  changes?: string
  /** Makes the call. `api` has the address and the token of the current session. */
  run: (api: PAClient) => Promise<Answer>
  /** Returns an action to dispatch with the answer. If that throws, the load counts as failed. */
  success?: (answer: Answer) => Dispatched
  /** Returns an action to dispatch in place of an outdated answer, such as a new load. */
  outdated?: () => Dispatched
  /** Returns an action to dispatch after a failure. `text` is the server's message, or else the `defaultText`. */
  failure?: (text: string, status?: number) => Dispatched
  defaultText?: MessageDescriptor
  /** Whether a failure also shows an alert with the `text`. */
  showsAlert?: boolean
  /**
   * What else to do after a failure, depending on its HTTP status. If `failure` or `showsAlert` already tells the person about
   * it, take one that doesn't show it a second time: see `statusHandlers.ts`.
   */
  handleStatus?: typeof errorHandler
}

/**
 * Makes a call to the back end, and dispatches an action when it starts, succeeds or fails. Never rejects, but resolves to
 * whether the call has succeeded. After a logout, the answer of an earlier call is dropped.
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
    about,
    changes,
    run,
    success,
    outdated,
    failure,
    defaultText,
    showsAlert = false,
    handleStatus = errorHandler,
  }: LoadOptions<Answer>): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Without a token the back end would answer 401, which ends the session. By then somebody may have logged in, and would be
    // logged out again.
    if (!selectAuthToken(getState())) return false

    const isSameSession = sessionCheck(getState)
    const callNumber = ++lastNumber
    const isOutdated = () => !!about && callNumber < (newestNumbers.get(about) ?? 0)
    if (request) dispatch(request() as StoreAction)
    try {
      const answer = await run(patientApi(getState()))
      if (!isSameSession()) return false
      if (isOutdated()) {
        if (outdated) await dispatch(outdated() as AsyncAction<unknown>)
        return true
      }
      if (about) newestNumbers.set(about, callNumber)
      if (changes) newestNumbers.set(changes, ++lastNumber)
      if (success) await dispatch(success(answer) as AsyncAction<unknown>)
      return true
    } catch (thrown) {
      if (!isSameSession()) return false
      reportProgramError(thrown)
      const text = errorText(thrown, defaultText ? intlFormatMessage(defaultText) : '')
      const status = errorStatus(thrown)
      if (failure && !isOutdated()) dispatch(failure(text, status) as AsyncAction<unknown>)
      if (showsAlert) await dispatch(alertErrorOrOfflineMessage(text))
      await dispatch(handleStatus(status))
      return false
    }
  }

/** The same for an answer that isn't stored: resolves to the answer itself, or to false if the call fails. */
export const loadAnswer =
  <Answer>(options: Omit<LoadOptions<Answer>, 'success' | 'about'>): AsyncAction<Promise<Answer | false>> =>
  async dispatch => {
    let result: Answer | false = false
    const success = (answer: Answer) => () => {
      result = answer
    }
    await dispatch(load({ ...options, success }))
    return result
  }
