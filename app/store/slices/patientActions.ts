import { keyBy } from '@zelto/utils/collections'
import { differenceInDays, isSameDay } from '@zelto/utils/days'
import { createSelector } from 'reselect'
import { type ActionWindow, groupActionsByDay } from '../actionDays'
import { isDoneToday } from '../completions'
import { createReducer } from '../createReducer'
import {
  completePatientActionSuccess,
  endPatientActionSuccess,
  loadPatientActionDetailsSuccess,
  loadPatientActionsSuccess,
} from '../creators/patientActions'
import { type PatientAction, type PatientActionCompletion, startOf } from '../patientAction'
import { type RootState } from '../rootReducer'

export interface PatientActionsSliceState {
  byId: Partial<Record<string, PatientAction>>
  /** The ids of each day, under its `dayKey`. */
  byDate: Partial<Record<string, string[]>>
  /** Only those of the latest load. */
  byRecurring: { isRecurring: string[]; isNotRecurring: string[] }
}

export const initialState: PatientActionsSliceState = {
  byId: {},
  byDate: {},
  byRecurring: { isRecurring: [], isNotRecurring: [] },
}

const groupByRecurring = (actions: PatientAction[]) => {
  const idsWhere = (isRecurring: boolean) =>
    actions
      .filter(action => (action.isRecurring !== false) === isRecurring)
      .map(({ patientActionId }) => patientActionId)
  return { isRecurring: idsWhere(true), isNotRecurring: idsWhere(false) }
}

/** Each day has one completion. */
const withCompletion = (completions: PatientActionCompletion[], added: PatientActionCompletion) => {
  const day = new Date(added.completedOnUtc)
  const index = completions.findIndex(({ completedOnUtc }) => isSameDay(new Date(completedOnUtc), day))
  return index < 0 ? [...completions, added] : completions.map((each, i) => (i === index ? added : each))
}

/** A list has neither the details of a habit nor its completions from before the list's first day: those stay. */
const keepDetails = (
  loaded: PatientAction,
  known: PatientAction | undefined,
  { after }: ActionWindow,
): PatientAction => {
  if (!known) return loaded
  const start = new Date(after)
  const earlier = known.completions?.filter(({ completedOnUtc }) => new Date(completedOnUtc) < start) ?? []
  return {
    ...loaded,
    customDetails: loaded.customDetails ?? known.customDetails,
    linkedResource: loaded.linkedResource ?? known.linkedResource,
    completions: [...earlier, ...(loaded.completions ?? [])],
  }
}

export const patientActions = createReducer(initialState, mergeOn => {
  mergeOn(loadPatientActionsSuccess, ({ payload, meta }, { byId, byDate }) => ({
    byId: {
      ...byId,
      ...keyBy(
        payload.map(action => keepDetails(action, byId[action.patientActionId], meta)),
        ({ patientActionId }) => patientActionId,
      ),
    },
    byDate: { ...byDate, ...groupActionsByDay(payload, meta) },
    byRecurring: groupByRecurring(payload),
  }))
  mergeOn(loadPatientActionDetailsSuccess, ({ payload, meta }, { byId }) => ({
    byId: { ...byId, [meta]: payload },
  }))
  mergeOn(completePatientActionSuccess, ({ payload, meta }, { byId }) => {
    const action = byId[meta]
    if (!action) return { byId }
    return {
      byId: {
        ...byId,
        [meta]: { ...action, completions: withCompletion(action.completions ?? [], payload) },
      },
    }
  })
  mergeOn(endPatientActionSuccess, ({ payload, meta }, { byDate }) => ({
    byDate: { ...byDate, [meta]: byDate[meta]?.filter(id => id !== payload) },
  }))
})

const NONE: string[] = []

export const selectPatientActionsByIdMap = ({ patientActions }: RootState) => patientActions.byId
export const selectPatientActionById = ({ patientActions }: RootState, id: string) => patientActions.byId[id]
export const selectPatientActionStartDate = (state: RootState, id: string) => {
  const action = selectPatientActionById(state, id)
  return action && startOf(action)
}
export const selectPatientActionIdsByDateString = ({ patientActions }: RootState, dayKey: string) =>
  patientActions.byDate[dayKey] ?? NONE
export const selectPatientActionIdsByRecurringStatus = (
  { patientActions }: RootState,
  isRecurring: boolean,
) => patientActions.byRecurring[isRecurring ? 'isRecurring' : 'isNotRecurring']

/** How many of today's habits are checked off. The key is today's. */
export const selectDailyCompletionStatusInformation = createSelector(
  selectPatientActionsByIdMap,
  selectPatientActionIdsByDateString,
  (byId, ids) => ({
    completedActionCount: ids.filter(id => isDoneToday(byId[id]?.completions)).length,
    totalActionCount: ids.length,
  }),
)

/** Whole days, until now if there is no end yet. */
export const calculateActionDaysElapsed = (start: string, end?: string | null) =>
  differenceInDays(end ? new Date(end) : new Date(), new Date(start))

export const selectPatientActionForAnalyticsById = (state: RootState, id: string) => {
  const action = selectPatientActionById(state, id)
  if (!action) return {}
  return {
    action_completion: isDoneToday(action.completions),
    action_days_elapsed: calculateActionDaysElapsed(startOf(action), action.endDateUtc),
    action_target_freq: action.frequency,
    action_template_id: action.actionTemplateId,
    patient_action_id: id,
    populated_action_title: action.populatedTitle,
  }
}
