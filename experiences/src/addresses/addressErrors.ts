import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { zipCodeRegex } from './signUpRegexes'

type Parts = Partial<Record<'street' | 'city' | 'state' | 'zip', string>>

/** Returns the error of each field of a shipping address, or undefined if the field is valid. */
export const addressErrors = ({ street, city, state, zip }: Parts) => ({
  street: street ? undefined : intlFormatMessage(messages['supplyForms.error.streetRequired']),
  city: city ? undefined : intlFormatMessage(messages['supplyForms.error.cityRequired']),
  state: state ? undefined : intlFormatMessage(messages['supplyForms.error.stateRequired']),
  zip: zipCodeRegex.test(zip ?? '')
    ? undefined
    : intlFormatMessage(messages[zip ? 'supplyForms.error.zipWrong' : 'supplyForms.error.zipRequired']),
})
