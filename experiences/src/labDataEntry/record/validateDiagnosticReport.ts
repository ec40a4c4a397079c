import { compact } from '@zelto/utils/collections'
import { type LabDataEntryState } from './LabDataEntryState'

export const MISSING_DATE = 'Missing collection date'

/** Finds what a new set lacks. */
export const validateDiagnosticReport = ({
  collectionDate,
  observationQuestionnaires: panels,
  observationResponses: responses,
}: LabDataEntryState) => {
  const errors = compact([
    !collectionDate && MISSING_DATE,
    (!panels?.length || !responses?.length) && 'Must select a panel',
    !!panels?.length &&
      panels.length !== (responses?.length ?? 0) &&
      'Error mapping field values with panels',
  ])
  return { isValid: !errors.length, errors }
}
