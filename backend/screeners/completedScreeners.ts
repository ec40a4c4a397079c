import { timeAt } from '../people'
import { personData } from '../personData'

/** The times at which a person has answered a questionnaire about how they are. */
export const completedScreeners = personData(({ sampleEmail }) =>
  sampleEmail === 'reversal@example.com' ? [2, 33].map(days => timeAt(days, 19).toISOString()) : [],
)
