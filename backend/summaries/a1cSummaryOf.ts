import type { WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import { firstA1cOf } from '../labResults/firstA1cOf'
import type { Person } from '../people'
import { dateDaysAgo, datesOfPastWeek } from '../sampleDates'

const makeSamples = (): Partial<Record<string, WeeklySummaryAnswer>> => ({
  'reversal@example.com': {
    a1c_estimation_status: 'normal',
    // The last of the lab results from before the treatment.
    baseline_a1c: { a1c_baseline: 8.1, lab_date: dateDaysAgo(440) },
    last_sunday_a1c_estimation: {
      estimated_a1c_lowerbound: 6.1,
      estimated_a1c_upperbound: 6.6,
      estimated_a1c: 6.3,
      recorded_on: datesOfPastWeek(1)[6]!,
    },
  },
  'spanish@example.com': { a1c_estimation_status: 'low_confidence' },
})

/**
 * A person's A1c: the one from before the treatment, and the estimate of the last week. Only some sample accounts have an estimate.
 * Others may have lab results with a first A1c.
 */
export const a1cSummaryOf = (person: Person): WeeklySummaryAnswer => ({
  a1c_estimation_status: 'no_estimate',
  baseline_a1c: firstA1cOf(person),
  ...makeSamples()[person.sampleEmail],
})
