import { randomUUID } from 'node:crypto'
import type { DiagnosticReport, LabAttachment, LabObservation } from '@zelto/wire/labResults'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { firstLabResults, sampleLabResults } from './sampleLabResults'

interface LabResults {
  /** Each set contains the results of one visit to a laboratory. */
  sets: DiagnosticReport[]
  /** The contents of their attachments, by id. */
  files: Map<string, LabAttachment>
}

const FILE_PATH = '/labs/lab_result_attachment/'

/** Stores the file of an attachment. Returns the attachment with the file's address instead of its content. */
const storeFile = (files: LabResults['files'], attachment: LabAttachment): LabAttachment => {
  const { data, title, contentType, url } = attachment
  if (url || !data) return attachment
  const id = randomUUID()
  files.set(id, { data, title, contentType })
  return { url: FILE_PATH + id, title, contentType }
}

/** Adds an id to a result and to those that belong to it. Requests have these under `hasMember`, and responses under `related`. */
const toStoredObservation = ({ hasMember, related, ...observation }: LabObservation): LabObservation => ({
  id: randomUUID(),
  ...observation,
  related: (hasMember ?? related)?.map(toStoredObservation),
})

/** Converts a set from a request to the form of the responses, and stores its files. */
const toStoredSet = (
  files: LabResults['files'],
  { effective, ...sent }: DiagnosticReport,
  id: string = randomUUID(),
): DiagnosticReport => ({
  ...sent,
  id,
  effectiveDateTime: effective ?? sent.issued,
  result: sent.result?.map(toStoredObservation),
  presentedForm: sent.presentedForm?.map(attachment => storeFile(files, attachment)),
})

export const labResultsOf = perPerson((person): LabResults => {
  const files: LabResults['files'] = new Map()
  return { sets: sampleLabResults(person).map(set => toStoredSet(files, set)), files }
})

export const addSet = (person: Person, sent: DiagnosticReport) => {
  const { sets, files } = labResultsOf(person)
  const set = toStoredSet(files, sent)
  sets.push(set)
  return set
}

/** Adds the results of an applicant's first lab work. Further calls change nothing, because `perPerson` calls its function once. */
export const receiveFirstResults = perPerson(person => addSet(person, firstLabResults(person)))

/** Replaces a set and deletes the removed files. Returns undefined if there is no such set. */
export const replaceSet = (
  person: Person,
  id: string,
  sent: DiagnosticReport,
  removed: LabAttachment[] = [],
) => {
  const { sets, files } = labResultsOf(person)
  const index = sets.findIndex(set => set.id === id)
  if (index < 0) return undefined
  for (const { url } of removed) files.delete(url?.split('/').at(-1) ?? '')
  return (sets[index] = toStoredSet(files, sent, id))
}
