import { messages } from '@zelto/translations/messages'
import { endOfDay } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { isRecord } from '@zelto/utils/values'
import { type PatientActionAnswer } from '@zelto/wire/patientActions'
import { type AsyncAction } from '../store/actions'
import { loadPatientActionDetailsSuccess } from '../store/creators/patientActions'
import { parsePatientActionJSON } from '../store/patientAction'
import { selectAuthToken } from '../store/slices/auth'
import { selectPatientActionById, selectPatientActionStartDate } from '../store/slices/patientActions'
import { alertErrorOrOfflineMessage } from './alerts'
import { activeActionsQuery, windowOf } from './getActiveActions'
import { load } from './load'
import {
  fetchPrevious4WeeksPatientActions,
  getChangeCount,
  PATIENT_ACTIONS_ENDPOINT,
} from './patientActionsApi'

const alertNoDetails = () => alertErrorOrOfflineMessage(intlFormatMessage(messages.actionDetailsNotLoaded))

// Patient actions are the healthy habits that a patient checks off on Today.

/**
 * Loads the details of a habit, and its completions since it began. If that fails, an alert says so, and the result is false. For
 * a habit that isn't in the store there is nothing to load, and the result is true.
 */
export const fetchPatientActionDetails =
  (id: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const startDate = selectPatientActionStartDate(getState(), id)
    if (!startDate) return true
    const changesBefore = getChangeCount()
    const sinceStart = windowOf({ start: new Date(startDate), end: endOfDay(new Date()) })
    const query = activeActionsQuery(sinceStart, {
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
        // As in `fetchPatientActions`: the response may lack a change that the patient has made during the load.
        success: answer =>
          getChangeCount() === changesBefore
            ? loadPatientActionDetailsSuccess(parsePatientActionJSON(answer), id)
            : fetchPatientActionDetails(id),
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
    // Today loads the habits at the same time. So the habit may be in the store even if the load above has failed.
    if (selectPatientActionById(getState(), id)) return true
    // If the load has failed because the session has ended, another alert says that already.
    if (selectAuthToken(getState())) await dispatch(alertNoDetails())
    return false
  }
