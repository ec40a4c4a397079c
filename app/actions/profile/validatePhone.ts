import { isPossiblePhoneNumber } from 'libphonenumber-js/min'

/** Whether the text can be a phone number. Without a country code it is read as one of the United States. */
export const validatePhone = (text: string) => isPossiblePhoneNumber(text, 'US')
