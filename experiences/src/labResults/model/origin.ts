import { type DiagnosticReport } from '@zelto/wire/labResults'

/** The staff's own records have their ids in it. */
const STAFF_SYSTEM = 'SalesForce'

/** Whether staff typed the set in. Others came from the network of the laboratories, and can't be changed. */
export const isTranscribed = ({ identifier }: DiagnosticReport) =>
  (identifier ?? []).every(({ system }) => system === STAFF_SYSTEM)

/** Whether the programme ordered the tests. */
export const isZeltoOrdered = (set: DiagnosticReport) => {
  const { contained, code } = set
  const isOurs = contained?.some(
    ({ resourceType, author }) =>
      resourceType === 'RequestGroup' && author?.reference?.includes('Practitioner'),
  )
  if (isOurs) return true
  if (isTranscribed(set) && !contained) return false
  return code?.text?.toLowerCase() !== 'imported result'
}
