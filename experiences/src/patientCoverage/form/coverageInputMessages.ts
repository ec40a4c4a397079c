import { staffMessage as message } from '../../staffViews/staffMessage'

/** The texts of the coverage form. */
export const coverageInputMessages = {
  errors: {
    completeDate: message('coverageInput.errors.completeDate', 'Please enter a complete date'),
    required: message('coverageInput.error.required', 'Required'),
  },
  helpers: {
    dob: message('coverageInput.helpers.dob', 'MM/DD/YYYY'),
  },
  labels: {
    dob: message('coverageInput.label.dob', 'Subscriber Date of Birth'),
    groupId: message('coverageInput.label.groupId', 'Group Id'),
    genderInputPlaceholder: message('coverageInput.label.genderPlaceholder', 'e.g. Female'),
    firstName: message('coverageInput.label.first_name', 'Subscriber First Name'),
    lastName: message('coverageInput.label.lastName', 'Subscriber Last Name'),
    gender: message('coverageInput.label.gender', 'Subscriber Gender'),
    plan: message('coverageInput.label.plan', 'User Inputted Insurance Name'),
    planValue: message('coverageInput.label.planValue', 'Insurance Carrier for Eligibility Check'),
    subscriberId: message('coverageInput.label.subscriberId', 'Insurance Member Id'),
    eligibilityExclusion: message('coverageInput.label.eligibilityExclusion', 'Eligibility Exclusion'),
    updateButton: message('contactEdit.label.updateButton', 'Update and Check Eligibility'),
  },
}
