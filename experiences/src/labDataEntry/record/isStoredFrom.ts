import { isSame } from '@zelto/utils/values'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from '../../labResults/model/collectionDay'

const describe = (observation: LabObservation): unknown => {
  const { code, valueQuantity, valueString, related, hasMember } = observation
  return [
    code?.coding?.[0]?.code ?? code?.text,
    valueQuantity?.value ?? valueString,
    (related ?? hasMember)?.map(describe),
  ]
}

/** What somebody has entered, without what the website adds to it. */
const contentOf = (set: DiagnosticReport) => [
  Date.parse(collectionDateOf(set) ?? ''),
  set.performer?.[0]?.actor?.reference,
  set.contained?.[0]?.author?.reference,
  set.result?.map(describe),
  set.presentedForm?.map(({ title }) => title) ?? [],
]

/** Whether a stored set is the one that was sent. */
export const isStoredFrom = (stored: DiagnosticReport, sent: DiagnosticReport) =>
  isSame(contentOf(stored), contentOf(sent))
