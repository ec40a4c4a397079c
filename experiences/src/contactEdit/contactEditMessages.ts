/*
 * Holds the texts of the form in which staff edit contact details, each an id paired with its
 * English wording. `findContactErrors` picks the texts under `errors` when its module loads, but
 * formats them only when it reports the fields concerned.
 */
import { staffMessage as message } from '../staffViews/staffMessage'

/**
 * The phone hint has the same pattern as the mask in `contactValuesOf`, so a change to one needs
 * the other. The id of `completeDate` begins with `patientLookup`, unlike its neighbours.
 */
export const contactEditMessages = {
  sections: {
    address: message('contactEdit.section.address', 'Shipping Address'),
    contactInfo: message('contactEdit.section.contactInfo', 'Contact Information'),
  },
  labels: {
    address1: message('contactEdit.label.address1', 'Address 1'),
    address2: message('contactEdit.label.address2', 'Address 2'),
    city: message('contactEdit.label.city', 'City'),
    state: message('contactEdit.label.state', 'State'),
    postCode: message('contactEdit.label.postCode', 'Postal Code'),
    legalFirstName: message('contactEdit.label.legalFirstName', 'Legal First Name'),
    legalLastName: message('contactEdit.label.legalLastName', 'Legal Last Name'),
    preferredName: message('contactEdit.label.preferredName', 'Preferred Name'),
    dob: message('contactEdit.label.dob', 'Date of Birth'),
    email: message('contactEdit.label.email', 'Email Address'),
    phone: message('contactEdit.label.phone', 'Phone Number'),
    isPrimary: message('contactEdit.label.isPrimary', 'Set as Primary/Home address'),
    submitButton: message('contactEdit.label.submitButton', 'Save'),
  },
  helpers: {
    dob: message('contactEdit.helpers.dob', 'MM/DD/YYYY'),
    phone: message('contactEdit.helpers.phone', '999-999-9999'),
  },
  errors: {
    required: message('contactEdit.error.required', 'Required'),
    invalidEmail: message('contactEdit.error.invalidEmail', 'Invalid email'),
    completeDate: message('patientLookup.errors.completeDate', 'Please enter a complete date'),
  },
}
