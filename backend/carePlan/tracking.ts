import type { PlanDefinitionName } from '@zelto/wire/patientUser'

type Target = [
  type: 'glucose' | 'ketone' | 'weight' | 'blood pressure',
  frequency: number,
  cadence: 'day' | 'week',
]

const WEEKLY: Target[] = [
  ['weight', 3, 'week'],
  ['blood pressure', 2, 'week'],
]

/** What each plan asks patients to measure, and how often. */
export const TRACKING: Record<PlanDefinitionName, Target[]> = {
  reversal: [['glucose', 1, 'day'], ['ketone', 1, 'day'], ...WEEKLY],
  'diabetes-management': [['glucose', 3, 'day'], ...WEEKLY],
  'diabetes-management-non-clinical': [['glucose', 1, 'day']],
}
