import { messages } from '@zelto/translations/messages'

/** File name extensions, for the `accept` of the file pickers. */
export const AcceptedFileTypes = {
  pdf: '.pdf',
  jpg: '.jpg',
  jpeg: '.jpeg',
  png: '.png',
  gif: '.gif',
} as const

/** The texts that file pickers show by default. */
export const labelMessage = { filePickerLabel: messages['filePicker.defaultLabel'] }
