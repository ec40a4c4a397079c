import { catalog } from '../catalog'

// Read by staff only, in English.
export const staff = catalog({
  adaptationDateNotSet: ['Adaptation date not set', ''],
  untilAdaptation: ['until adaptation', ''],
  intoAdaptation: ['into adaptation', ''],
  registrationDateNotSet: ['date not set', ''],
  registrationDateInvalid: ['invalid date format', ''],
  'fhirQuestionItemInput.errorMessages.nonNumericError': ['Not a numeric value', ''],
  'fhirQuestionItemInput.errorMessages.failedRegexError': ['Does not match format: {pattern}', ''],
  'fhirQuestionItemInput.errorMessages.minValueError': ['Value should be above {minimum}', ''],
  'fhirQuestionItemInput.errorMessages.maxValueError': ['Value should be below {maximum}', ''],
})
