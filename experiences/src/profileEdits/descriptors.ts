import { messages } from '@zelto/translations/messages'

// What several editors say.
export const saveButtonDescriptor = messages.patientProfileSave
export const contactButtonDescriptor = messages.patientProfileContactSupport
export const phoneExampleDescriptor = messages.patientProfilePhoneExample
