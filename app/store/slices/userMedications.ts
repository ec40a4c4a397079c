import { slice } from '../slice'

export interface Medication {
  id: string
  drugName: string
  currentDosages: { dose: string; unit: string; frequency: string; additionalInstructions: string }[]
}

export interface UserMedicationsSliceState {
  isFetching: boolean
  error: string | null
  data: Medication[]
}

const initial: UserMedicationsSliceState = { isFetching: false, error: null, data: [] }

export const userMedications = slice(initial)
