import { randomUUID } from 'node:crypto'
import type { DiagnosticReport, LabAttachment, LabObservation } from '@zelto/wire/labResults'
import type { Person } from '../people'
import { personData } from '../personData'
import { firstLabResults, sampleLabResults } from './sampleLabResults'

interface LabResults {
  sets: DiagnosticReport[]
  /** The contents of their attachments, by id. */
  files: Map<string, LabAttachment>
}

const FILES = '/labs/lab_result_attachment/'

/** Takes a file in, and tells where it is from now on. */
const keepFile = (files: LabResults['files'], attachment: LabAttachment): LabAttachment => {
  const { data, title, contentType, url } = attachment
  if (url || !data) return attachment
  const id = randomUUID()
  files.set(id, { data, title, contentType })
  return { url: FILES + id, title, contentType }
}

const keepObservation = ({ hasMember, related, ...observation }: LabObservation): LabObservation => ({
  id: randomUUID(),
  ...observation,
  related: (hasMember ?? related)?.map(keepObservation),
})

/** A set as it comes back. What was sent as `hasMember` stands under `related`. */
const keepSet = (
  files: LabResults['files'],
  { effective, ...sent }: DiagnosticReport,
  id: string = randomUUID(),
): DiagnosticReport => ({
  ...sent,
  id,
  effectiveDateTime: effective ?? sent.issued,
  result: sent.result?.map(keepObservation),
  presentedForm: sent.presentedForm?.map(attachment => keepFile(files, attachment)),
})

export const labResultsOf = personData((person): LabResults => {
  const files: LabResults['files'] = new Map()
  return { sets: sampleLabResults(person).map(set => keepSet(files, set)), files }
})

export const addSet = (person: Person, sent: DiagnosticReport) => {
  const { sets, files } = labResultsOf(person)
  const set = keepSet(files, sent)
  sets.push(set)
  return set
}

/** The results of an applicant's lab work come in. However often it is called, they come once. */
export const receiveFirstResults = personData(person => addSet(person, firstLabResults(person)))

/** Gives nothing if there is no such set. */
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
  return (sets[index] = keepSet(files, sent, id))
}
