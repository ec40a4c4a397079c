import { type DiagnosticReport } from '@zelto/wire/labResults'

/** Identifiers of this system are those of the staff's own records. Each other one is that of a laboratory. */
const STAFF_SYSTEM = 'SalesForce'

/**
 * Whether staff have typed in the report, and may correct it. All others came from the network of the laboratories, which
 * gives each of its reports an identifier.
 */
export const isTranscribed = ({ identifier }: DiagnosticReport) =>
  (identifier ?? []).every(({ system }) => system === STAFF_SYSTEM)

/**
 * Whether the programme ordered the tests. An order that names one of its physicians says so. Without one:
 *
 * | report                              | ordered by the programme |
 * | ----------------------------------- | ------------------------ |
 * | typed in, without a list of orders  | no                       |
 * | named "Imported Result"             | no                       |
 * | any other                           | yes                      |
 */
export const isZeltoOrdered = (report: DiagnosticReport) => {
  const { contained: orders, code } = report
  const namesPhysician = orders?.some(
    ({ resourceType, author }) =>
      resourceType === 'RequestGroup' && author?.reference?.includes('Practitioner'),
  )
  if (namesPhysician) return true
  if (isTranscribed(report) && !orders) return false
  return code?.text?.toLowerCase() !== 'imported result'
}
