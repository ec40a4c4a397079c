import { compact } from '@zelto/utils/collections'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState } from './LabDataEntryState'

/**
 * Lists the errors that prevent a report from being saved. They are displayed behind "Error(s):". For a field with unfinished
 * text the list only has the name of the field, because the field itself shows what is wrong with it. Errors in the values of
 * the panels come from `readPanel`.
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
