import { enrollmentCatalogs } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'

const { disqualifications, nonQualifications } = enrollmentCatalogs

/** The portal may know a reason that has no text yet: it is left out. */
const labelsIn =
  ({ messages }: { messages: Partial<Record<string, MessageDescriptor>> }) =>
  (keys: string[]) =>
    [...new Set(keys)].flatMap(key => messages[key] ?? [])

/** Why somebody can't be treated. */
export const reasonLabels = labelsIn(disqualifications)
/** Whom a payer covers. */
export const criterionLabels = labelsIn(nonQualifications)

const AGE_REASONS = ['dqAgeLowerLimit', 'dqAgeUpperLimit']

/** Whether another answer could change the decision. */
export const isOpenToEdits = (disqualifications: string[]) =>
  !disqualifications.some(key => AGE_REASONS.includes(key))
