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
import { slice } from '../slice'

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

export const biomarkerFeedback = slice(initialState, on => {
  on(getBiomarkerFeedbackRequest, () => ({ isFetching: true }))
  on(getBiomarkerFeedbackSuccess, ({ feedback }) => ({ ...sortFeedback(feedback), isFetching: false }))
  on(getBiomarkerFeedbackFailure, () => ({ isFetching: false }))
  on(selectTroubleshootingOption, ({ value }, { selectedTroubleshootingOptions }) => ({
    selectedTroubleshootingOptions: immutableSpliceString(selectedTroubleshootingOptions, value),
  }))
  on(clearTroubleshootingOptions, () => ({ selectedTroubleshootingOptions: [] }))
})

export const getReflection = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.reflection
export const getAchievement = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.achievement
export const getStaticResponse = ({ biomarkerFeedback }: RootState) => biomarkerFeedback.staticResponse
export const getSelectedTroubleshootingOptions = ({ biomarkerFeedback }: RootState) =>
  biomarkerFeedback.selectedTroubleshootingOptions
