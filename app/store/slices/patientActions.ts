import { keyBy } from '@zelto/utils/collections'
import { isSameDay } from '@zelto/utils/days'
import { type ActionWindow, groupActionsByDay } from '../actionDays'
import { isDoneToday } from '../completions'
import { createReducer } from '../createReducer'
import {
  completePatientActionSuccess,
  endPatientActionSuccess,
  loadPatientActionDetailsSuccess,
  loadPatientActionsSuccess,
} from '../creators/patientActions'
import { type PatientAction, type PatientActionCompletion, getStartTime } from '../patientAction'
import { type RootState } from '../rootReducer'

/** The patient's habits. The back end and most names here call them "patient actions". */
export interface PatientActionsSliceState {
  byId: Partial<Record<string, PatientAction>>
  /** The ids of the habits that are active on each loaded day, by its `dayKey`. */
  byDate: Partial<Record<string, string[]>>
  /** The ids of the latest load, split by whether the habit is done again and again. Also has habits that have ended since. */
  byRecurring: { isRecurring: string[]; isNotRecurring: string[] }
}

export const initialState: PatientActionsSliceState = {
  byId: {},
  byDate: {},
  byRecurring: { isRecurring: [], isNotRecurring: [] },
}

const idOf = ({ patientActionId }: PatientAction) => patientActionId

const groupByRecurring = (actions: PatientAction[]) => {
  // A habit counts as recurring unless the back end says that it isn't.
  const isOnce = ({ isRecurring }: PatientAction) => isRecurring === false
  return {
    isRecurring: actions.filter(action => !isOnce(action)).map(idOf),
    isNotRecurring: actions.filter(isOnce).map(idOf),
  }
}

/** Adds a completion, or replaces the one of the same day: a habit has at most one for each day. */
const mergeCompletion = (completions: PatientActionCompletion[], added: PatientActionCompletion) => {
  const isOfSameDay = ({ completedOnUtc }: PatientActionCompletion) =>
    isSameDay(new Date(completedOnUtc), new Date(added.completedOnUtc))
  const index = completions.findIndex(isOfSameDay)
  return index < 0 ? [...completions, added] : completions.map((each, i) => (i === index ? added : each))
}

/**
 * Merges a habit from the answer to a list request into the stored one. The answer lacks the details of the habit, and the
 * completions from before the requested window, so those stay.
 */
const mergeListedAction = (
  listed: PatientAction,
  stored: PatientAction | undefined,
  window: ActionWindow,
): PatientAction => {
  if (!stored) return listed
  const windowStart = new Date(window.after)
  const earlierCompletions = (stored.completions ?? []).filter(
    ({ completedOnUtc }) => new Date(completedOnUtc) < windowStart,
  )
  return {
    ...listed,
    customDetails: listed.customDetails ?? stored.customDetails,
    linkedResource: listed.linkedResource ?? stored.linkedResource,
    completions: [...earlierCompletions, ...(listed.completions ?? [])],
  }
}

export const patientActions = createReducer(initialState, mergeOn => {
  mergeOn(loadPatientActionsSuccess, ({ actions, window }, { byId, byDate }) => {
    const merged = actions.map(action => mergeListedAction(action, byId[idOf(action)], window))
    return {
      byId: { ...byId, ...keyBy(merged, idOf) },
      byDate: { ...byDate, ...groupActionsByDay(actions, window) },
      byRecurring: groupByRecurring(actions),
    }
  })
  mergeOn(loadPatientActionDetailsSuccess, ({ action, actionId }, { byId }) => ({
    byId: { ...byId, [actionId]: action },
  }))
  mergeOn(completePatientActionSuccess, ({ completion, actionId }, state) => {
    const action = state.byId[actionId]
    if (!action) return state
    const completions = mergeCompletion(action.completions ?? [], completion)
    return { byId: { ...state.byId, [actionId]: { ...action, completions } } }
  })
  // Earlier days still show the habit, because it was active then. Later days aren't loaded before they come.
  mergeOn(endPatientActionSuccess, ({ actionId, today }, { byDate }) => ({
    byDate: { ...byDate, [today]: byDate[today]?.filter(id => id !== actionId) },
  }))
})

/** The same array for all days without habits, so that components don't render again. */
const NO_IDS: string[] = []

export const selectPatientActionsByIdMap = ({ patientActions }: RootState) => patientActions.byId
export const selectPatientActionById = ({ patientActions }: RootState, id: string) => patientActions.byId[id]
export const selectPatientActionStartDate = (state: RootState, id: string) => {
  const action = selectPatientActionById(state, id)
  return action && getStartTime(action)
}
export const selectPatientActionIdsByDateString = ({ patientActions }: RootState, dayKey: string) =>
  patientActions.byDate[dayKey] ?? NO_IDS
export const selectPatientActionIdsByRecurringStatus = (
  { patientActions }: RootState,
  isRecurring: boolean,
) => patientActions.byRecurring[isRecurring ? 'isRecurring' : 'isNotRecurring']

/**
 * Counts today's habits, and those that are checked off. `today` is the `dayKey` of the present day. Not for `useSelector`, since the
 * result is a new object each time.
 */
export const selectDailyCompletionStatusInformation = (state: RootState, today: string) => {
  const habits = selectPatientActionIdsByDateString(state, today).map(id =>
    selectPatientActionById(state, id),
  )
  return {
    completedActionCount: habits.filter(habit => isDoneToday(habit?.completions)).length,
    totalActionCount: habits.length,
  }
}
