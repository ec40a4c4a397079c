import { catalog } from '../catalog'

// Read by staff only, in English.
export const staff = catalog({
  adaptationDateNotSet: ['Adaptation date not set', ''],
  untilAdaptation: ['until adaptation', ''],
  intoAdaptation: ['into adaptation', ''],
  registrationDateNotSet: ['date not set', ''],
  registrationDateInvalid: ['invalid date format', ''],
})
