import { readEach } from '@zelto/utils/readEach'
import { type PatientActionsAnswer } from '@zelto/wire/patientActions'
import { type PAClient } from '../api/PAClient'
import { type ActionWindow } from '../store/actionDays'
import { parsePatientActionJSON } from '../store/patientAction'

export interface TimeSpan {
  start: Date
  end: Date
}

/** The time for which actions are requested, as the back end takes it. */
export const windowOf = ({ start, end }: TimeSpan): ActionWindow => ({
  after: start.toISOString(),
  before: end.toISOString(),
})

/** The query for active actions, and for their completions within the window. */
export const activeActionsQuery = (window: ActionWindow, options?: Record<string, 'true'>) =>
  new URLSearchParams({ isActive: 'true', shouldIncludeCompletions: 'true', ...window, ...options })

/** Requests a list of active actions, with their completions within the window. */
export const getActiveActions = async (api: PAClient, endpoint: string, window: ActionWindow) => {
  const { patient_actions } = await api.getLists<Required<PatientActionsAnswer>>(
    `${endpoint}?${activeActionsQuery(window)}`,
    'patient_actions',
  )
  return readEach(patient_actions, parsePatientActionJSON)
}
