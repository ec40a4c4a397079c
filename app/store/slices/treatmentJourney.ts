import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { createReducer } from '../createReducer'
import {
  setAssignedActions,
  setTreatmentJourney,
  treatmentJourneyCongratulations,
  treatmentJourneyError,
} from '../creators/treatmentJourney'
import { type RootState } from '../rootReducer'

export enum FetchState {
  UNLOADED = 'UNLOADED',
  ERROR = 'ERROR',
  LOADING = 'LOADING',
  COMPLETE = 'COMPLETE',
}

export interface TreatmentJourneySliceState {
  /** In the order of the journey. */
  stageList: TreatmentJourneyStage[]
  /** The patient's actions, which tell how far they have come. */
  assignedActions: ActionListEntry[]
  fetchState: FetchState
  /** Whether the screen congratulates the patient on a stage that they have just finished. */
  isCongratulating: boolean
}

const initial: TreatmentJourneySliceState = {
  stageList: [],
  assignedActions: [],
  fetchState: FetchState.UNLOADED,
  isCongratulating: false,
}

export const treatmentJourney = createReducer(initial, mergeOn => {
  mergeOn(setTreatmentJourney, ({ stageList }) => ({ stageList, fetchState: FetchState.COMPLETE }))
  mergeOn(setAssignedActions, ({ actions }) => ({ assignedActions: actions }))
  mergeOn(treatmentJourneyError, ({ hasError }, { fetchState }) => {
    if (hasError) return { fetchState: FetchState.ERROR }
    // Each load starts with this action. After a failure the screen shows the spinner again; a journey that is loaded stays in
    // view.
    return { fetchState: fetchState === FetchState.ERROR ? FetchState.LOADING : fetchState }
  })
  mergeOn(treatmentJourneyCongratulations, ({ congrats }) => ({ isCongratulating: congrats }))
})

export const selectTreatmentJourney = ({ treatmentJourney }: RootState) => treatmentJourney.stageList
export const selectTreatmentJourneyFetchState = ({ treatmentJourney }: RootState) =>
  treatmentJourney.fetchState
export const selectIsCongratulating = ({ treatmentJourney }: RootState) => treatmentJourney.isCongratulating
