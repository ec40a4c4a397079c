import { slice } from '../slice'
import { type PatientAction } from './patientActions'

export interface BiomarkerActionsSliceState {
  byId: Record<string, PatientAction>
  byDate: Record<string, string[]>
}

export const initialState: BiomarkerActionsSliceState = { byId: {}, byDate: {} }

export const biomarkerActions = slice(initialState)
