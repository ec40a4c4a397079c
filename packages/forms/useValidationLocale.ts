import { messages } from '@zelto/translations/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { useMemo } from 'react'
import { useIntl } from 'react-intl'
import { type ValidationTexts } from './engine/FormRules'

const defaults: ValidationTexts['defaults'] = {
  invalid: messages.invalid,
  required: messages.required,
  wholeNumber: messages.wholeNumberPrompt,
  phone: messages.invalidPhone,
  date: messages.invalidDate,
  textLength: messages.invalidLength,
  textMin: messages.shortString,
  textMax: messages.longString,
  numberMin: messages.invalidMin,
  numberMax: messages.invalidMax,
  listMin: messages.invalidMinArray,
  listMax: messages.invalidMaxArray,
}

/**
 * The texts for errors in the answers of a form, in the person's language. Rules may have texts of their own instead of the
 * defaults.
 */
export const useValidationLocale = (): ValidationTexts => {
  const intl = useIntl()
  return useMemo(() => ({ textOf: formatMessageCreator(intl), defaults }), [intl])
}
