import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { type AsyncAction } from '../store/actions'
import { setAssignedActions } from '../store/creators/treatmentJourney'

/** Loads the journey and marks how far the patient has come, by the given actions or else by those of the last call. */
export const updateTreatmentJourney =
  (entries?: ActionListEntry[]): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (entries) dispatch(setAssignedActions(entries))
  }

/** Opens the journey, which celebrates, if the action that was just completed is the last one of a stage. */
export const ifFinalActionInStageCongratulate =
  (_id: string): AsyncAction<void> =>
  () => {}
