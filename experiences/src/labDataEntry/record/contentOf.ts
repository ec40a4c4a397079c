import { isDeepEqual } from '@zelto/utils/values'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf, formatCollectionDay } from '../../labResults/model/collectionDay'
import { readValue } from '../../labResults/model/readValue'
import { byLinkId } from './byLinkId'

// The website adds to each record what nobody has entered, such as ids. So versions of a report are compared by what they
// say, and not as they are.

/** What a panel or a value says. */
export const measuredIn = (observation: LabObservation | undefined): unknown =>
  observation && { value: readValue(observation).value, members: allMeasuredIn(observation.related) }

const allMeasuredIn = (observations: LabObservation[] | undefined) =>
  Object.fromEntries([...byLinkId(observations)].map(([linkId, each]) => [linkId, measuredIn(each)]))

/** The id of the physician who ordered the tests. */
export const physicianIdOf = ({ contained }: DiagnosticReport) =>
  contained?.[0]?.author?.reference?.split('Practitioner/')[1]

/** The id of the laboratory. A stored report may only have the name. */
export const laboratoryIdOf = ({ performer }: DiagnosticReport) =>
  performer?.[0]?.actor?.reference?.split('Organization/')[1]

/** What a report says in each of its fields. */
export const contentOf = {
  /** The day of the collection. */
  effectiveDateTime: (report: DiagnosticReport) =>
    formatCollectionDay(collectionDateOf(report) ?? '', { isTranscribed: true }),
  /** The laboratory. */
  performer: (report: DiagnosticReport) => laboratoryIdOf(report) || report.performer?.[0]?.actor?.display,
  contained: physicianIdOf,
  /** The files. A stored one has an address, a new one its content. */
  presentedForm: ({ presentedForm }: DiagnosticReport) =>
    (presentedForm ?? []).map(({ url, data }) => url ?? data),
  /** The panels. */
  result: ({ result }: DiagnosticReport) => allMeasuredIn(result),
}

export const isSameReport = (first: DiagnosticReport, second: DiagnosticReport) =>
  Object.values(contentOf).every(read => isDeepEqual(read(first), read(second)))

/** Whether a stored report is the one that was sent. Of new files, which get an address, only the titles are the same. */
export const isStoredFrom = (sent: DiagnosticReport, stored: DiagnosticReport) => {
  const titlesIn = ({ presentedForm }: DiagnosticReport) => (presentedForm ?? []).map(({ title }) => title)
  const { presentedForm } = stored
  return isDeepEqual(titlesIn(sent), titlesIn(stored)) && isSameReport({ ...sent, presentedForm }, stored)
}
