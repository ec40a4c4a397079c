import { compact } from '@zelto/utils/collections'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState } from './LabDataEntryState'

/** Finds out whether there is a date, and names the fields beside the panels that hold an unfinished text. */
export const findFieldErrors = ({ collectionDate, typedDate, typedPhysician }: LabDataEntryState) =>
  compact([
    typedDate ? messages.collectionDate.defaultMessage : !collectionDate && 'Missing collection date',
    typedPhysician && messages.orderingPhysician.defaultMessage,
  ])

/** Finds what a new set lacks. */
export const validateDiagnosticReport = (state: LabDataEntryState) => {
  const { observationQuestionnaires: panels, observationResponses: responses } = state
  const errors = compact([
    ...findFieldErrors(state),
    (!panels?.length || !responses?.length) && 'Must select a panel',
    !!panels?.length &&
      panels.length !== (responses?.length ?? 0) &&
      'Error mapping field values with panels',
  ])
  return { isValid: !errors.length, errors }
}
