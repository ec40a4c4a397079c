import { dayKey } from '@zelto/utils/days'
import type { LabObservation } from '@zelto/wire/labResults'
import type { WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import type { Person } from '../people'
import { labResultsOf } from './labResultsOf'

/** Whether a result is an A1c with a value. "4548-4" is its LOINC code. */
const isA1c = ({ code, valueQuantity }: LabObservation) =>
  !!valueQuantity?.value && code?.coding?.some(coding => coding.code === '4548-4')

/** A person's first A1c from a laboratory, which later values are compared with. Undefined if there is none. */
export const firstA1cOf = (person: Person): WeeklySummaryAnswer['baseline_a1c'] => {
  const [first] = labResultsOf(person)
    .sets.flatMap(({ effectiveDateTime = '', result = [] }) =>
      result
        .flatMap(({ related = [] }) => related)
        .filter(isA1c)
        .map(({ valueQuantity }) => ({ value: valueQuantity!.value!, time: Date.parse(effectiveDateTime) })),
    )
    .sort((a, b) => a.time - b.time)
  return first && { a1c_baseline: first.value, lab_date: dayKey(first.time) }
}
