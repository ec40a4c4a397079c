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

/**
 * The readings that the patient was asked to take this week. Each one that was taken counts as a completion. A completion from
 * the back end has an id. A reading that the back end hasn't counted yet gets a temporary completion, without an id, until the
 * next load.
 */
export interface BiomarkerActionsSliceState {
  byId: Record<string, PatientAction>
  /** The ids of the actions that are active on each loaded day, by its `dayKey`. */
  byDate: Record<string, string[]>
}

export const initialState: BiomarkerActionsSliceState = { byId: {}, byDate: {} }

/** Changes the completions of all actions that ask for this type of reading. */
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

/** The app only counts the completions of readings, and never reads their value. */
const makeTemporaryCompletion = (type: string, time: Parameters<typeof makeCompletion>[2]) =>
  makeCompletion(type, '0', time)

const isTemporary = ({ patientActionCompletionId }: PatientActionCompletion) => !patientActionCompletionId

export const biomarkerActions = createReducer(initialState, mergeOn => {
  mergeOn(loadBiomarkerActionsSuccess, ({ actions, window }) => ({
    byId: keyBy(actions, ({ patientActionId }) => patientActionId),
    byDate: groupActionsByDay(actions, window),
  }))

  mergeOn(bumpBiomarkerTemporarily, ({ biomarkerType, time }, { byId }) => {
    const type = kindOfReading(biomarkerType)
    const added = makeTemporaryCompletion(type, time)
    return {
      byId: changeCompletions(byId, type, completions => {
        // After a lost answer a reading may be sent again although the back end has it, and has counted it.
        const isCounted = completions.some(
          each => !isTemporary(each) && each.completedOnUtc === added.completedOnUtc,
        )
        return isCounted ? completions : [...completions, added]
      }),
    }
  })
  // The reading couldn't be sent, so it no longer counts.
  mergeOn(restoreBiomarker, ({ biomarkerType, time }, { byId }) => {
    const type = kindOfReading(biomarkerType)
    const { completedOnUtc } = makeTemporaryCompletion(type, time)
    return {
      byId: changeCompletions(byId, type, completions => {
        const removed = completions.findLast(
          each => isTemporary(each) && each.completedOnUtc === completedOnUtc,
        )
        return completions.filter(each => each !== removed)
      }),
    }
  })

  // Readings of the blood meter are new: `showAccepted` counts each one once, when the back end has accepted it.
  mergeOn(bumpMeterBiomarkersTemporarily, ({ biomarkers }, { byId }) => ({
    byId: biomarkers.reduce(
      (changed, { reading_type, occurred_on, value }) =>
        changeCompletions(changed, reading_type, completions => [
          ...completions,
          makeCompletion(reading_type, String(value || 0), occurred_on),
        ]),
      byId,
    ),
  }))
})

export const selectBiomarkerActionsByIdMap = ({ biomarkerActions }: RootState) => biomarkerActions.byId
