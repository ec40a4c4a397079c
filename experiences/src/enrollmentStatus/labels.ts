import { enrollmentCatalogs } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'

const { disqualifications, nonQualifications } = enrollmentCatalogs

/** Returns a function that finds the labels for the portal's keys. Keys that this version has no text for are left out. */
const createLabelFinder =
  ({ messages }: { messages: Partial<Record<string, MessageDescriptor>> }) =>
  (keys: string[]) =>
    [...new Set(keys)].flatMap(key => messages[key] ?? [])

/** Finds the reasons why somebody can't be treated. */
export const findReasonLabels = createLabelFinder(disqualifications)
/** Finds the conditions under which an employer or health plan pays. */
export const findCriterionLabels = createLabelFinder(nonQualifications)

const AGE_REASONS = ['dqAgeLowerLimit', 'dqAgeUpperLimit']

/** Whether the page offers to correct the answers, in case of a mistake. If the age is a reason, it doesn't. */
export const canAnswersBeCorrected = (disqualifications: string[]) =>
  !disqualifications.some(key => AGE_REASONS.includes(key))
