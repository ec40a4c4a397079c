import { slice } from '../slice'

/** The back end's feedback on a reading, in the person's language. */
export interface BiomarkerFeedbackItem {
  type: 'achievement' | 'reflection' | 'static_response'
  key: string
  title?: string
  content?: unknown
}

export interface BiomarkerFeedbackSliceState {
  reflection: BiomarkerFeedbackItem | null
  achievement: BiomarkerFeedbackItem | null
  staticResponse: BiomarkerFeedbackItem[] | null
  selectedTroubleshootingOptions: string[]
  isFetching: boolean
}

export const initialState: BiomarkerFeedbackSliceState = {
  reflection: null,
  achievement: null,
  staticResponse: null,
  selectedTroubleshootingOptions: [],
  isFetching: false,
}

export const biomarkerFeedback = slice(initialState)
