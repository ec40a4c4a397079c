/*
 * Holds the texts of the patient lookup form, each with its message id and its English wording.
 */
import { staffMessage as message } from '../staffViews/staffMessage'

/**
 * `dateMask` tells staff how to type a date, while the form keeps it as "yyyy-MM-dd", so a new
 * wording here changes no format. `searchRequirement` appears if both the date and the ID are
 * empty.
 */
export const patientLookupMessages = {
  labels: {
    firstName: message('patientLookup.label.firstName', 'First Name'),
    lastName: message('patientLookup.label.lastName', 'Last Name'),
    dob: message('patientLookup.label.dob', 'Date of Birth'),
    zeltoId: message('patientLookup.label.zeltoId', 'Zelto ID'),
    submitButton: message('patientLookup.label.button', 'Lookup'),
  },
  copy: { or: message('patientLookup.copy.or', 'or') },
  helpers: {
    optional: message('patientLookup.helpers.optional', 'Optional'),
    dateMask: message('patientLookup.helpers.dateMask', 'MM/DD/YYYY'),
  },
  errors: {
    completeDate: message('patientLookup.errors.completeDate', 'Please enter a complete date'),
    searchRequirement: message(
      'patientLookup.errors.searchRequirement',
      'Please specify either Date of Birth or Zelto ID',
    ),
  },
}
