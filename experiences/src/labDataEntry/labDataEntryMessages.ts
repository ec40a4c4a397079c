/*
 * Collects the page's texts, each made from a translation key and an English text. The forms, the
 * vendor options and the toasts take them from here, while the labels of the panels are built in
 * `QUESTIONNAIRES` under the same key prefix as `label` uses. `VendorSelector` uses the ids of its
 * three labels as React keys, so these have to differ.
 */
import { staffMessage as message } from '../staffViews/staffMessage'

/**
 * `label('vendor.quest', 'Quest')` gets the key `patientLabDataEntry.labelMessage.vendor.quest`.
 * The collection date can't use this helper, since its key has `labelMessages`, with an "s".
 */
const label = (key: string, text: string) => message(`patientLabDataEntry.labelMessage.${key}`, text)

/** The texts of the page on which staff enter lab results. */
export const labDataEntryMessages = {
  resultSet: message('patientLabDataEntry.headingMessages.resultSet', 'Result Set Information'),
  testsOrdered: message('patientLabDataEntry.headingMessages.testsOrdered', 'Tests Ordered'),
  testsOrderedKeyboardHint: message(
    'patientLabDataEntry.headingMessages.testsOrderedKeyboardHint',
    'If you select a test with the keyboard, you continue in its fields.',
  ),
  createResult: label('createResult', 'Add New Result'),
  vendor: label('vendor', 'Vendor'),
  labCorp: label('vendor.labCorp', 'LabCorp'),
  quest: label('vendor.quest', 'Quest'),
  other: label('vendor.other', 'Other'),
  collectionDate: message('patientLabDataEntry.labelMessages.collectionDate', 'Collection Date'),
  orderingPhysician: label('orderingPhysician', 'Ordering Physician'),
  choosePhysician: message(
    'patientLabDataEntry.errorMessage.choosePhysician',
    'Please choose a physician from the list',
  ),
  cancel: label('cancel', 'Cancel'),
  save: label('save', 'Save'),
  saveAndStartNew: label('saveAndStartNew', 'Save and Start New'),
  saveSuccess: message('patientLabDataEntry.toasterMessage.saveSuccess', 'Lab result saved'),
  saveError: message('patientLabDataEntry.toasterMessage.saveError', 'Unable to save lab result'),
  invalidFormValuesError: message(
    'patientLabDataEntry.toasterMessage.invalidFormValuesError',
    'Missing or invalid values',
  ),
  uploadButton: message('fileUploadSection.uploadButton', 'Select file'),
  uploadMoreButton: message('fileUploadSection.uploadMoreButton', 'Select another file'),
  removeButton: message('fileUploadSection.removeButton', 'Remove'),
}
