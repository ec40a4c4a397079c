import { catalog } from '../catalog'

/** The form that writes to support. */
export const support = catalog({
  supportSubject: ['What do you need help with?', ''],
  supportDescription: ['Please describe your issue', ''],
  supportMaxCharacters: ['Max characters allowed {limit}', ''],
  supportAttachments: ['Attachments', ''],
  addScreenshot: ['Add Screenshot', ''],
  deleteScreenshot: ['Delete screenshot {number}', 'Eliminar la captura de pantalla {number}'],
  deleteImageQuestion: ['Delete image?', ''],
  enterSubject: ['Please enter a subject', ''],
  enterDescription: ['Please enter a description', ''],
  maxCharactersExceeded: ['Max characters exceeded', ''],
  ticketSubmitted: ['Ticket Submitted', ''],
  ticketNotSubmitted: ['Error Submitting Ticket', ''],
  connectWithSupport: ['connect', ''], // the English link in emailSupportWithQuestions
})
