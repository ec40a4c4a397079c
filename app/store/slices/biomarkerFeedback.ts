/*
 * Holds the feedback for the ketone form together with the troubleshooting answers that are picked
 * in it. `sortFeedback` turns the loaded list into the fields that the first three selectors read,
 * and it also builds the initial state, so those fields exist before any load. Picking an answer
 * passes the current selection through `immutableSpliceString`, and `clearTroubleshootingOptions`
 * empties it.
 */
import { createReducer } from '../createReducer'
import {
  clearTroubleshootingOptions,
  getBiomarkerFeedbackFailure,
  getBiomarkerFeedbackRequest,
  getBiomarkerFeedbackSuccess,
  selectTroubleshootingOption,
} from '../creators/biomarkerFeedback'
import { sortFeedback } from '../feedback'
import { immutableSpliceString } from '../reducerHelpers'
import { type RootState } from '../rootReducer'

/** What the ketone form asks the patient, and the answers that are selected. */
export type BiomarkerFeedbackSliceState = ReturnType<typeof sortFeedback> & {
  selectedTroubleshootingOptions: string[]
  isFetching: boolean
}

export const initialState: BiomarkerFeedbackSliceState = {
  ...sortFeedback([]),
  selectedTroubleshootingOptions: [],
  isFetching: false,
}

export const biomarkerFeedback = createReducer(initialState, mergeOn => {
  mergeOn(getBiomarkerFeedbackRequest, () => ({ isFetching: true }))
  mergeOn(getBiomarkerFeedbackSuccess, ({ feedback }) => ({ ...sortFeedback(feedback), isFetching: false }))
  // The feedback from an earlier load stays in the state, and so do the picked answers. This slice
  // stores no error, so a failed load only ends `isFetching`.
  mergeOn(getBiomarkerFeedbackFailure, () => ({ isFetching: false }))
  mergeOn(selectTroubleshootingOption, ({ value }, { selectedTroubleshootingOptions }) => ({
    selectedTroubleshootingOptions: immutableSpliceString(selectedTroubleshootingOptions, value),
  }))
  mergeOn(clearTroubleshootingOptions, () => ({ selectedTroubleshootingOptions: [] }))
})

export const getReflection = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.reflection
export const getAchievement = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.achievement
export const getStaticResponse = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.staticResponse
export const getSelectedTroubleshootingOptions = ({ biomarkerFeedback }: RootState) =>
  biomarkerFeedback.selectedTroubleshootingOptions
