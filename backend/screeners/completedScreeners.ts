import { perPerson } from '../perPerson'
import { timeDaysAgo } from '../sampleDates'

/** The times at which a person has completed a screener, which is a questionnaire about their well-being. */
export const completedScreeners = perPerson(({ sampleEmail }) =>
  sampleEmail === 'reversal@example.com' ? [2, 33].map(days => timeDaysAgo(days, 19).toISOString()) : [],
)
