import { keyBy } from '@zelto/utils/collections'
import { kindOfReading } from '../../readings/biomarkers'
import { groupActionsByDay } from '../actionDays'
import { makeCompletion } from '../completions'
import {
  bumpBiomarkerTemporarily,
  bumpMeterBiomarkersTemporarily,
  restoreBiomarker,
} from '../creators/biomarkerActions'
import { loadBiomarkerActionsSuccess } from '../creators/patientActions'
import { type PatientAction, type PatientActionCompletion } from '../patientAction'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

/** The readings that the patient was asked to take this week. */
export interface BiomarkerActionsSliceState {
  byId: Record<string, PatientAction>
  /** The ids of each day, under its `actionDayKey`. */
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

export const biomarkerActions = slice(initialState, on => {
  on(loadBiomarkerActionsSuccess, ({ payload, meta }) => ({
    byId: keyBy(payload, ({ patientActionId }) => patientActionId),
    byDate: groupActionsByDay(payload, meta),
  }))
  on(bumpBiomarkerTemporarily, ({ biomarkerType, time }, { byId }) => {
    const action = kindOfReading(biomarkerType)
    return { byId: changeCompletions(byId, action, all => [...all, makeCompletion(action, '0', time)]) }
  })
  on(restoreBiomarker, ({ biomarkerType }, { byId }) => ({
    byId: changeCompletions(byId, kindOfReading(biomarkerType), all => all.slice(0, -1)),
  }))
  on(bumpMeterBiomarkersTemporarily, ({ biomarkers }, { byId }) => ({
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
