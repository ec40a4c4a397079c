import { compact } from '@zelto/utils/collections'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState } from './LabDataEntryState'

/**
 * Lists what has to be mended before a report can be saved, beside the values of its panels: what is missing, and the names
 * of the fields in which something is half typed.
 */
export const validateDiagnosticReport = (entry: LabDataEntryState) => {
  const { collectionDate, unfinishedDate, unfinishedPhysician, panels } = entry
  return compact([
    unfinishedDate && messages.collectionDate.defaultMessage,
    !unfinishedDate && !collectionDate && 'Missing collection date',
    unfinishedPhysician && messages.orderingPhysician.defaultMessage,
    !panels.length && 'Must select a panel',
  ])
}
