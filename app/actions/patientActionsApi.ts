import { dayKey, endOfDay, spanOfDay, spanOfWeek, subWeeks } from '@zelto/utils/days'
import { type PatientActionCompletionAnswer } from '@zelto/wire/patientActions'
import { type AsyncAction } from '../store/actions'
import {
  completePatientActionSuccess,
  endPatientActionSuccess,
  loadPatientActionsSuccess,
} from '../store/creators/patientActions'
import {
  // Despite their names, these two convert habits and completions of the app for requests.
  parsePatientAction as toActionRequest,
  parsePatientActionCompletion as toCompletionRequest,
  parsePatientActionCompletionJSON,
  type PatientActionCompletion,
} from '../store/patientAction'
import { selectPatientActionById } from '../store/slices/patientActions'
import { getActiveActions, type TimeSpan, windowOf } from './getActiveActions'
import { load } from './load'
import { alertErrorHandler, dialogErrorHandler } from './statusHandlers'

// Patient actions are the healthy habits that a patient checks off on Today. A completion is the record that they have done one
// on a certain day, or that they haven't. The back end has an endpoint for each of these:

/** Loads habits with their completions. */
export const PATIENT_ACTIONS_ENDPOINT = '/api/v2/actions'
/** Records a completion. Followed by the habit's id and "/completions". */
export const PATIENT_ACTION_COMPLETIONS_ENDPOINT = '/api/v1/patients/actions'
/** Ends a habit. An older version of the first endpoint. */
export const PATIENT_ACTIONS_ENDPOINT_OLD = '/api/v1/actions'

/** How many habits the patient has checked off or ended since the start of the app. */
let changeCount = 0
export const getChangeCount = () => changeCount

/** Loads the habits that are active in this time, and their completions. Resolves to false if that fails. */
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
        toCompletionRequest(completion),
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
            toActionRequest({ ...action, endDateUtc: new Date().toUTCString() }),
          ),
        success: () => async () => {
          changeCount++
          dispatch(endPatientActionSuccess(id, dayKey(Date.now())))
          await dispatch(fetchTodaysPatientActions())
        },
        handleStatus: dialogErrorHandler,
      }),
    )
    if (!isEnded) throw new Error('The action could not be ended')
  }
