/*
 * Gives shared names to messages, so that the editors show the same texts.
 */
import { messages } from '@zelto/translations/messages'

// Messages that several editors share.
export const saveButtonDescriptor = messages.patientProfileSave
export const contactButtonDescriptor = messages.patientProfileContactSupport
export const phoneExampleDescriptor = messages.patientProfilePhoneExample
