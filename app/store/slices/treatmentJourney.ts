import { slice } from '../slice'

export enum FetchState {
  UNLOADED = 'UNLOADED',
  ERROR = 'ERROR',
  LOADING = 'LOADING',
  COMPLETE = 'COMPLETE',
}

export interface TreatmentJourneySliceState {
  /** In the order of the journey. */
  stageList: Record<string, unknown>[]
  assignedActions: Record<string, unknown>[]
  fetchState: FetchState
  /** A stage was finished, and the screen says so. */
  isCongratulating: boolean
}

const initial: TreatmentJourneySliceState = {
  stageList: [],
  assignedActions: [],
  fetchState: FetchState.UNLOADED,
  isCongratulating: false,
}

export const treatmentJourney = slice(initial)
