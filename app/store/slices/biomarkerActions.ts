import { keyBy } from '@zelto/utils/collections'
import { kindOfReading } from '../../readings/biomarkers'
import { groupActionsByDay } from '../actionDays'
import { makeCompletion } from '../completions'
import { createReducer } from '../createReducer'
import {
  bumpBiomarkerTemporarily,
  bumpMeterBiomarkersTemporarily,
  restoreBiomarker,
} from '../creators/biomarkerActions'
import { loadBiomarkerActionsSuccess } from '../creators/patientActions'
import { type PatientAction, type PatientActionCompletion } from '../patientAction'
import { type RootState } from '../rootReducer'

/** The readings that the patient was asked to take this week. */
export interface BiomarkerActionsSliceState {
  byId: Record<string, PatientAction>
  /** The ids of each day, under its `dayKey`. */
  byDate: Record<string, string[]>
}

export const initialState: BiomarkerActionsSliceState = { byId: {}, byDate: {} }

/** Changes the completions of all actions of a type. */
const changeCompletions = (
  byId: Record<string, PatientAction>,
  type: string,
  change: (completions: PatientActionCompletion[]) => PatientActionCompletion[],
) =>
  Object.fromEntries(
    Object.entries(byId).map(([id, action]) => [
      id,
      action.type === type ? { ...action, completions: change(action.completions ?? []) } : action,
    ]),
  )

/** Completions with an id come from the back end. The others are readings that are still on their way. */
const isKnown = ({ patientActionCompletionId }: PatientActionCompletion) => !!patientActionCompletionId

export const biomarkerActions = createReducer(initialState, mergeOn => {
  mergeOn(loadBiomarkerActionsSuccess, ({ payload, meta }) => ({
    byId: keyBy(payload, ({ patientActionId }) => patientActionId),
    byDate: groupActionsByDay(payload, meta),
  }))
  mergeOn(bumpBiomarkerTemporarily, ({ biomarkerType, time }, { byId }) => {
    const action = kindOfReading(biomarkerType)
    const added = makeCompletion(action, '0', time)
    const hasArrived = (each: PatientActionCompletion) =>
      isKnown(each) && each.completedOnUtc === added.completedOnUtc
    return { byId: changeCompletions(byId, action, all => (all.some(hasArrived) ? all : [...all, added])) }
  })
  mergeOn(restoreBiomarker, ({ biomarkerType, time }, { byId }) => {
    const action = kindOfReading(biomarkerType)
    const { completedOnUtc } = makeCompletion(action, '0', time)
    return {
      byId: changeCompletions(byId, action, all => {
        const lost = all.findLast(each => !isKnown(each) && each.completedOnUtc === completedOnUtc)
        return all.filter(each => each !== lost)
      }),
    }
  })
  mergeOn(bumpMeterBiomarkersTemporarily, ({ biomarkers }, { byId }) => ({
    byId: biomarkers.reduce(
      (changed, { reading_type, occurred_on, value }) =>
        changeCompletions(changed, reading_type, all => [
          ...all,
          makeCompletion(reading_type, String(value || 0), occurred_on),
        ]),
      byId,
    ),
  }))
})

export const selectBiomarkerActionsByIdMap = ({ biomarkerActions }: RootState) => biomarkerActions.byId
