import { keyBy } from '@zelto/utils/collections'
import { kindOfReading } from '../../readings/biomarkers'
import { groupActionsByDay } from '../actionDays'
import { makeCompletion } from '../completions'
import { createReducer } from '../createReducer'
import {
  addTemporaryCompletion,
  bumpMeterBiomarkersTemporarily as addTemporaryMeterCompletions,
  removeTemporaryCompletion,
} from '../creators/biomarkerActions'
import { loadBiomarkerActionsSuccess } from '../creators/patientActions'
import { type PatientAction, type PatientActionCompletion } from '../patientAction'
import { type RootState } from '../rootReducer'

/**
 * The readings that the patient was asked to take this week, each with its completions: the readings that they have taken. A
 * completion from the back end has an id. A reading that the back end hasn't counted yet gets a temporary completion, without
 * an id, until the next load.
 */
export interface BiomarkerActionsSliceState {
  byId: Record<string, PatientAction>
  /** The ids of the actions that are active on each loaded day, by its `dayKey`. */
  byDate: Record<string, string[]>
}

export const initialState: BiomarkerActionsSliceState = { byId: {}, byDate: {} }

/** Changes the completions of all actions that ask for this kind of reading, such as "glucose". */
const changeCompletions = (
  byId: Record<string, PatientAction>,
  kind: string,
  change: (completions: PatientActionCompletion[]) => PatientActionCompletion[],
) =>
  Object.fromEntries(
    Object.entries(byId).map(([id, action]) => [
      id,
      action.type === kind ? { ...action, completions: change(action.completions ?? []) } : action,
    ]),
  )

/** Completions have times in whole seconds, whether they come from the back end or were made here. */
const isSameTime = (first: PatientActionCompletion, second: PatientActionCompletion) =>
  Date.parse(first.completedOnUtc) === Date.parse(second.completedOnUtc)

const isTemporary = ({ patientActionCompletionId }: PatientActionCompletion) => !patientActionCompletionId

/** For a reading that the patient has typed in. Its value doesn't matter: the app only counts completions. */
const completionOfTypedReading = (kind: string, time: number) => makeCompletion(kind, '0', time)

export const biomarkerActions = createReducer(initialState, mergeOn => {
  mergeOn(loadBiomarkerActionsSuccess, ({ actions, window }) => ({
    byId: keyBy(actions, ({ patientActionId }) => patientActionId),
    byDate: groupActionsByDay(actions, window),
  }))

  mergeOn(addTemporaryCompletion, ({ biomarkerType, time }, { byId }) => {
    const kind = kindOfReading(biomarkerType)
    const added = completionOfTypedReading(kind, time)
    return {
      byId: changeCompletions(byId, kind, completions => {
        // After a lost answer a reading may be sent again although the back end has it, and has counted it.
        const isCounted = completions.some(each => !isTemporary(each) && isSameTime(each, added))
        return isCounted ? completions : [...completions, added]
      }),
    }
  })
  // The reading couldn't be sent, so it no longer counts.
  mergeOn(removeTemporaryCompletion, ({ biomarkerType, time }, { byId }) => {
    const kind = kindOfReading(biomarkerType)
    const unsent = completionOfTypedReading(kind, time)
    return {
      byId: changeCompletions(byId, kind, completions => {
        const removed = completions.findLast(each => isTemporary(each) && isSameTime(each, unsent))
        return completions.filter(each => each !== removed)
      }),
    }
  })

  // The blood meter names the kind itself. Its readings needn't be compared with those that are counted: `showAcceptedReadings`
  // adds each one once, when the back end has accepted it.
  mergeOn(addTemporaryMeterCompletions, ({ biomarkers }, { byId }) => ({
    byId: biomarkers.reduce((changed, { reading_type: kind, occurred_on, value }) => {
      const added = makeCompletion(kind, String(value || 0), occurred_on)
      return changeCompletions(changed, kind, completions => [...completions, added])
    }, byId),
  }))
})

export const selectBiomarkerActionsByIdMap = ({ biomarkerActions }: RootState) => biomarkerActions.byId
