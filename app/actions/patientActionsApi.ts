import { messages } from '@zelto/translations/messages'
import { dayKey, endOfDay, spanOfDay, spanOfWeek, subWeeks } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { isRecord } from '@zelto/utils/values'
import {
  type PatientActionAnswer,
  type PatientActionCompletionAnswer,
  type PatientActionsAnswer,
} from '@zelto/wire/patientActions'
import { type PAClient } from '../api/PAClient'
import { type ActionWindow } from '../store/actionDays'
import { type AsyncAction } from '../store/actions'
import {
  completePatientActionSuccess,
  endPatientActionSuccess,
  loadPatientActionDetailsSuccess,
  loadPatientActionsSuccess,
} from '../store/creators/patientActions'
import {
  parsePatientAction,
  parsePatientActionCompletion,
  parsePatientActionCompletionJSON,
  parsePatientActionJSON,
  type PatientActionCompletion,
} from '../store/patientAction'
import { selectAuthToken } from '../store/slices/auth'
import { selectPatientActionById, selectPatientActionStartDate } from '../store/slices/patientActions'
import { alertErrorOrOfflineMessage } from './alerts'
import { load } from './load'
import { alertErrorHandler, sendErrorHandler } from './statusHandlers'

// Patient actions are the healthy habits that a patient checks off on Today. Each time that they have done one is a completion.

export const PATIENT_ACTIONS_ENDPOINT = '/api/v2/actions'
/** Followed by the action's id and "/completions". */
export const PATIENT_ACTION_COMPLETIONS_ENDPOINT = '/api/v1/patients/actions'
/** Only for ending an action. */
export const PATIENT_ACTIONS_ENDPOINT_OLD = '/api/v1/actions'

interface TimeSpan {
  start: Date
  end: Date
}

export const windowOf = ({ start, end }: TimeSpan): ActionWindow => ({
  after: start.toISOString(),
  before: end.toISOString(),
})

/** The query for active actions, and for their completions within the window. */
const queryFor = (window: ActionWindow, options?: Record<string, 'true'>) =>
  new URLSearchParams({ isActive: 'true', shouldIncludeCompletions: 'true', ...window, ...options })

/** Requests a list of active actions, with their completions within the window. */
export const getActiveActions = async (api: PAClient, endpoint: string, window: ActionWindow) => {
  const { patient_actions } = await api.getLists<Required<PatientActionsAnswer>>(
    `${endpoint}?${queryFor(window)}`,
    'patient_actions',
  )
  return patient_actions.map(parsePatientActionJSON)
}

/** How many habits the patient has checked off or ended since the start of the app. */
let changeCount = 0

/** Loads the habits. All functions that load something here resolve to false if that fails. */
export const fetchPatientActions = (span: TimeSpan): AsyncAction<Promise<boolean>> => {
  const changesBefore = changeCount
  const window = windowOf(span)
  return load({
    run: api => getActiveActions(api, PATIENT_ACTIONS_ENDPOINT, window),
    // If the patient has changed a habit during the load, the response may not contain the change. So the habits are loaded
    // again.
    success: actions =>
      changeCount === changesBefore ? loadPatientActionsSuccess(actions, window) : fetchPatientActions(span),
  })
}

export const fetchThisWeeksPatientActions = () => fetchPatientActions(spanOfWeek())
export const fetchTodaysPatientActions = () => fetchPatientActions(spanOfDay())
export const fetchPrevious4WeeksPatientActions = () =>
  fetchPatientActions({ start: subWeeks(new Date(), 4), end: endOfDay(new Date()) })

const alertNoDetails = () => alertErrorOrOfflineMessage(intlFormatMessage(messages.actionDetailsNotLoaded))

/**
 * Loads the details of a habit, and its completions since it began. Does nothing if the habit isn't in the store. A failure
 * shows an alert.
 */
export const fetchPatientActionDetails =
  (id: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const startDate = selectPatientActionStartDate(getState(), id)
    if (!startDate) return true
    const window = windowOf({ start: new Date(startDate), end: endOfDay(new Date()) })
    const query = queryFor(window, {
      shouldIncludeCustomDetails: 'true',
      shouldIncludeLinkedResources: 'true',
    })
    return dispatch(
      load({
        run: api =>
          api.get<PatientActionAnswer>(
            `${PATIENT_ACTIONS_ENDPOINT}/${id}/details?${query}`,
            answer => isRecord(answer) && !!answer.patient_action_id,
          ),
        success: answer => loadPatientActionDetailsSuccess(parsePatientActionJSON(answer), id),
        failure: alertNoDetails,
      }),
    )
  }

/**
 * Loads the habits for a link that leads to one of them. The link may have opened the app, before Today has loaded any.
 * Resolves to whether the habit is in the store now. If not, an alert says so.
 */
export const fetchLinkedPatientAction =
  (id: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchPrevious4WeeksPatientActions())
    // Not the result of this load, which may have failed: Today loads the habits at the same time.
    if (selectPatientActionById(getState(), id)) return true
    // If the load has failed because the session has ended, another alert says that already.
    if (selectAuthToken(getState())) await dispatch(alertNoDetails())
    return false
  }

/**
 * Records whether the patient has done a habit, and resolves to whether the back end has accepted it. By default a failure
 * shows an alert.
 */
export const completePatientAction = (
  id: string,
  completion: PatientActionCompletion,
  handleStatus = alertErrorHandler,
) =>
  load({
    run: api =>
      api.patch<PatientActionCompletionAnswer | undefined>(
        `${PATIENT_ACTION_COMPLETIONS_ENDPOINT}/${id}/completions`,
        parsePatientActionCompletion(completion),
      ),
    success: answer => {
      changeCount++
      // The back end may accept the completion without returning it.
      const recorded = answer?.entity_type ? parsePatientActionCompletionJSON(answer) : completion
      return completePatientActionSuccess(recorded, id)
    },
    handleStatus,
  })

/** Ends a habit, so that Today no longer shows it. Rejects if that fails, or if the habit isn't in the store. */
export const endPatientAction =
  (id: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const action = selectPatientActionById(getState(), id)
    if (!action) throw new Error('An unknown action could not be ended')
    const isEnded = await dispatch(
      load({
        run: api =>
          api.put(
            PATIENT_ACTIONS_ENDPOINT_OLD,
            parsePatientAction({ ...action, endDateUtc: new Date().toUTCString() }),
          ),
        success: () => async () => {
          changeCount++
          dispatch(endPatientActionSuccess(id, dayKey(Date.now())))
          await dispatch(fetchTodaysPatientActions())
        },
        handleStatus: sendErrorHandler,
      }),
    )
    if (!isEnded) throw new Error('The action could not be ended')
  }
