import { compact } from '@zelto/utils/collections'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState } from './LabDataEntryState'

/**
 * Lists the errors that keep a report from being saved, as staff read them: "Missing collection date", or only the name of a
 * field in which something is half typed. The values of its panels have errors of their own (`readPanel.ts`).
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
