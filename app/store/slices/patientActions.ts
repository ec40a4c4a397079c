import { slice } from '../slice'

export interface PatientActionCompletion {
  /** Absent for a completion that was made on the phone. */
  patientActionCompletionId?: string
  entityType: string
  entityValue: string
  completedOnUtc: string
  userTimezone: string
}

/** Something that a patient was asked to do: a habit to check off, a reading to take. */
export interface PatientAction {
  patientActionId: string
  zeltoId: string
  actionTemplateId: string
  title: string
  populatedTitle: string
  type: string
  startDateUtc: string
  endDateUtc?: string | null
  variableValue: unknown
  unit: string
  cadence: string
  frequency: number
  isRecurring: boolean
  updatedBy: string
  createdOnUtc: string
  updatedOnUtc: string
  completions?: PatientActionCompletion[]
  progress: unknown
  location: string
  customDetails: unknown
  linkedResource?: { actionTemplateId: string; id: string; resourceUri: string }
}

export interface PatientActionsSliceState {
  byId: Record<string, PatientAction>
  /** The ids of each day, under the day's local start in UTC. */
  byDate: Record<string, string[]>
  byRecurring: { isRecurring: string[]; isNotRecurring: string[] }
}

export const initialState: PatientActionsSliceState = {
  byId: {},
  byDate: {},
  byRecurring: { isRecurring: [], isNotRecurring: [] },
}

export const patientActions = slice(initialState)
