import { isDeepEqual } from '@zelto/utils/values'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf, formatCollectionDay } from '../../labResults/model/collectionDay'
import { readValue } from '../../labResults/model/readValue'
import { byLinkId } from './byLinkId'

// Compares versions of a report by what staff have entered. The records themselves always differ, because the website adds
// ids and dates to them, and may write the same reference in another way.

/** Returns the value of an observation, or the values of a panel, in a form that `isDeepEqual` can compare. */
export const contentOfObservation = (observation: LabObservation | undefined): unknown =>
  observation && {
    value: readValue(observation).value,
    members: contentOfObservations(observation.related),
  }

const contentOfObservations = (observations: LabObservation[] | undefined) => {
  const entries = [...byLinkId(observations)]
  return Object.fromEntries(
    entries.map(([linkId, observation]) => [linkId, contentOfObservation(observation)]),
  )
}

/** Returns the id of the physician who ordered the tests. The order is the first contained record. */
export const physicianIdOf = ({ contained }: DiagnosticReport) =>
  contained?.[0]?.author?.reference?.split('Practitioner/')[1]

/** Returns the id of the laboratory. Some stored reports only have its name. */
export const laboratoryIdOf = ({ performer }: DiagnosticReport) =>
  performer?.[0]?.actor?.reference?.split('Organization/')[1]

/**
 * For each field of a report that staff can change: returns its content in a form that `isDeepEqual` can compare. The functions
 * have the names of the fields.
 */
export const contentOf = {
  /** The day on which the samples were collected. All reports of this form are transcribed: staff have typed them in. */
  effectiveDateTime: (report: DiagnosticReport) =>
    formatCollectionDay(collectionDateOf(report) ?? '', { isTranscribed: true }),
  /** The laboratory. */
  performer: (report: DiagnosticReport) => laboratoryIdOf(report) || report.performer?.[0]?.actor?.display,
  /** The order for the tests, of which staff enter the physician. */
  contained: physicianIdOf,
  /** The files. A stored file has an address, a new one its content. */
  presentedForm: ({ presentedForm }: DiagnosticReport) =>
    (presentedForm ?? []).map(({ url, data }) => url ?? data),
  /** The panels. */
  result: ({ result }: DiagnosticReport) => contentOfObservations(result),
} satisfies Partial<Record<keyof DiagnosticReport, (report: DiagnosticReport) => unknown>>

export const isSameReport = (first: DiagnosticReport, second: DiagnosticReport) =>
  Object.values(contentOf).every(readContent => isDeepEqual(readContent(first), readContent(second)))

const fileTitlesOf = ({ presentedForm }: DiagnosticReport) => (presentedForm ?? []).map(({ title }) => title)

interface Comparison {
  stored: DiagnosticReport
  sent: DiagnosticReport
}

/**
 * Whether a stored report is the one that was sent earlier. New files get an address when they are stored, so only their
 * titles are compared.
 */
export const isStoredCopy = ({ stored, sent }: Comparison) => {
  const sentWithStoredFiles = { ...sent, presentedForm: stored.presentedForm }
  return isDeepEqual(fileTitlesOf(sent), fileTitlesOf(stored)) && isSameReport(sentWithStoredFiles, stored)
}
