import { catalog } from '../catalog'

/** The form that writes to support. */
export const support = catalog({
  supportSubject: ['What do you need help with?', ''],
  supportDescription: ['Please describe your issue', ''],
})
