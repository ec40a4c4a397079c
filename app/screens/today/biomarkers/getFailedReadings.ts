import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { type QueuedReading } from '../../../readings/QueuedReading'
import { type PatientAction } from '../../../store/patientAction'

/**
 * Lists the readings that could not be sent, from a record with those of each kind. The kinds that the patient was asked for come
 * first.
 */
export const getFailedReadings = (
  failedByKind: Record<Biomarker, QueuedReading[]>,
  actions: Pick<PatientAction, 'type'>[],
) => {
  const kinds = Object.keys(failedByKind) as Biomarker[]
  const isAskedFor = (kind: Biomarker) => actions.some(({ type }) => type === kind)
  const sortedKinds = [...kinds.filter(isAskedFor), ...kinds.filter(kind => !isAskedFor(kind))]
  return sortedKinds.flatMap(kind => failedByKind[kind])
}
