import { type DiagnosticReport } from '@zelto/wire/labResults'

/** The system of identifiers that staff give to reports. Identifiers of any other system come from a laboratory. */
const STAFF_SYSTEM = 'SalesForce'

/**
 * Whether staff have typed in the report from paper, and may correct it. Reports that were sent by a laboratory have its
 * identifier. So a report without any identifier counts as typed in, too.
 */
export const isTranscribed = ({ identifier }: DiagnosticReport) =>
  (identifier ?? []).every(({ system }) => system === STAFF_SYSTEM)

/**
 * Whether the programme has ordered the tests. The first row that fits decides:
 *
 * | report                                       | ordered by the programme |
 * | -------------------------------------------- | ------------------------ |
 * | has an order by a physician of the programme | yes                      |
 * | typed in by staff, without a list of orders  | no                       |
 * | named "Imported Result"                      | no                       |
 * | any other                                    | yes                      |
 */
export const isZeltoOrdered = (report: DiagnosticReport) => {
  const { contained: orders, code } = report
  const hasPhysicianOrder = orders?.some(
    ({ resourceType, author }) =>
      resourceType === 'RequestGroup' && author?.reference?.includes('Practitioner'),
  )
  if (hasPhysicianOrder) return true
  if (isTranscribed(report) && !orders) return false
  return code?.text?.toLowerCase() !== 'imported result'
}
