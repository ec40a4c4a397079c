import { messages } from '@zelto/translations/messages'

export const AcceptedFileTypes = {
  pdf: '.pdf',
  jpg: '.jpg',
  jpeg: '.jpeg',
  png: '.png',
  gif: '.gif',
} as const

export const labelMessage = { filePickerLabel: messages['filePicker.defaultLabel'] }
