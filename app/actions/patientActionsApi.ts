import { messages } from '@zelto/translations/messages'
import { dayKey, endOfDay, spanOfDay, spanOfWeek, subWeeks } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { isRecord } from '@zelto/utils/values'
import {
  type PatientActionAnswer,
  type PatientActionCompletionAnswer,
  type PatientActionsAnswer,
} from '@zelto/wire/patientActions'
import { takenAt } from '../readings/QueuedReading'
import { type AsyncAction, type StoreAction } from '../store/actions'
import { bumpBiomarkerTemporarily } from '../store/creators/biomarkerActions'
import {
  completePatientActionSuccess,
  endPatientActionSuccess,
  loadBiomarkerActionsSuccess,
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
import { sendingReadingsSelector } from '../store/slices/biometrics'
import { selectPatientActionById, selectPatientActionStartDate } from '../store/slices/patientActions'
import { alertErrorOrOfflineMessage } from './alerts'
import { load } from './load'
import { alertErrorHandler, sendErrorHandler } from './statusHandlers'

export const PATIENT_ACTIONS_ENDPOINT = '/api/v2/actions'
export const BIOMARKER_ACTIONS_ENDPOINT = '/api/v2/actions/biomarkers'
/** Followed by the action's id and "/completions". */
export const PATIENT_ACTION_COMPLETIONS_ENDPOINT = '/api/v1/patients/actions'
/** Only for ending an action. */
export const PATIENT_ACTIONS_ENDPOINT_OLD = '/api/v1/actions'

const biomarkerLoads = { started: 0, answered: 0 }

/**
 * An answer that comes later than that of a newer load is dropped: it may lack the last reading. Readings that are
 * still on their way are counted again, since the back end may not have them yet.
 */
const startBiomarkerLoad = () => {
  const number = ++biomarkerLoads.started
  return (...loaded: Parameters<typeof loadBiomarkerActionsSuccess>): AsyncAction =>
    (dispatch, getState) => {
      if (number < biomarkerLoads.answered) return
      biomarkerLoads.answered = number
      dispatch(loadBiomarkerActionsSuccess(...loaded))
      for (const reading of sendingReadingsSelector(getState()))
        dispatch(bumpBiomarkerTemporarily(reading.type, takenAt(reading)))
    }
}

interface Span {
  start: Date
  end: Date
}

let answeredChanges = 0

/** An answer may lack a check-off or a removal that came while it was on its way, so the habits are asked for again. */
const startHabitLoad = (span: Span) => {
  const before = answeredChanges
  return (
    ...loaded: Parameters<typeof loadPatientActionsSuccess>
  ): StoreAction | AsyncAction<Promise<boolean>> =>
    before === answeredChanges ? loadPatientActionsSuccess(...loaded) : fetchPatientActions(span)
}

/** `start` gives what receives the answer. */
const KINDS = {
  tasks: { endpoint: PATIENT_ACTIONS_ENDPOINT, start: startHabitLoad },
  biomarkers: { endpoint: BIOMARKER_ACTIONS_ENDPOINT, start: startBiomarkerLoad },
}

/** The active actions and their completions in this time. */
const queryFor = ({ start, end }: Span) => ({
  isActive: 'true',
  shouldIncludeCompletions: 'true',
  after: start.toISOString(),
  before: end.toISOString(),
})

const withQuery = (path: string, query: Record<string, string>) => `${path}?${new URLSearchParams(query)}`

export const fetchPatientActions = (
  span: Span,
  kind: keyof typeof KINDS = 'tasks',
): AsyncAction<Promise<boolean>> => {
  const { endpoint, start } = KINDS[kind]
  const query = queryFor(span)
  const receive = start(span)
  return load({
    run: api => api.getLists<Required<PatientActionsAnswer>>(withQuery(endpoint, query), 'patient_actions'),
    success: answer => receive(answer.patient_actions.map(parsePatientActionJSON), query),
  })
}

export const fetchBiomarkerActions = () => fetchPatientActions(spanOfWeek(), 'biomarkers')
export const fetchThisWeeksPatientActions = () => fetchPatientActions(spanOfWeek())
export const fetchTodaysPatientActions = () => fetchPatientActions(spanOfDay())
export const fetchPrevious4WeeksPatientActions = () =>
  fetchPatientActions({ start: subWeeks(new Date(), 4), end: endOfDay(new Date()) })

const alertNoDetails = () => alertErrorOrOfflineMessage(intlFormatMessage(messages.actionDetailsNotLoaded))

/** Loads everything about an action, if it is in the store. Gives false if that fails. */
export const fetchPatientActionDetails =
  (id: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const startDate = selectPatientActionStartDate(getState(), id)
    if (!startDate) return true
    const query = {
      ...queryFor({ start: new Date(startDate), end: endOfDay(new Date()) }),
      shouldIncludeCustomDetails: 'true',
      shouldIncludeLinkedResources: 'true',
    }
    return dispatch(
      load({
        run: api =>
          api.get<PatientActionAnswer>(
            withQuery(`${PATIENT_ACTIONS_ENDPOINT}/${id}/details`, query),
            answer => isRecord(answer) && !!answer.patient_action_id,
          ),
        success: answer => loadPatientActionDetailsSuccess(parsePatientActionJSON(answer), id),
        failure: alertNoDetails,
      }),
    )
  }

/**
 * Loads the habits for one that a link leads to, which may come before they do. Gives false, and says so, if it isn't
 * there.
 */
export const fetchLinkedPatientAction =
  (id: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchPrevious4WeeksPatientActions())
    // Today loads them as well, and may have been luckier.
    if (selectPatientActionById(getState(), id)) return true
    // The end of the session has a text of its own.
    if (selectAuthToken(getState())) await dispatch(alertNoDetails())
    return false
  }

/** Records whether a habit was done. Gives whether that succeeded; by default a failure shows an alert. */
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
      answeredChanges++
      // Any 2xx means that it is recorded.
      const recorded = answer?.entity_type ? parsePatientActionCompletionJSON(answer) : completion
      return completePatientActionSuccess(recorded, id)
    },
    handleStatus,
  })

/** Ends an action that is in the store. Rejects if that fails. */
export const endPatientAction =
  (id: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const action = selectPatientActionById(getState(), id)
    const isEnded =
      action &&
      (await dispatch(
        load({
          run: api =>
            api.put(
              PATIENT_ACTIONS_ENDPOINT_OLD,
              parsePatientAction({ ...action, endDateUtc: new Date().toUTCString() }),
            ),
          success: () => async () => {
            answeredChanges++
            dispatch(endPatientActionSuccess(id, dayKey(Date.now())))
            await dispatch(fetchTodaysPatientActions())
          },
          handleStatus: sendErrorHandler,
        }),
      ))
    if (!isEnded) throw new Error('The action could not be ended')
  }
