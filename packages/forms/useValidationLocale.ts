import { messages } from '@zelto/translations/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { useMemo } from 'react'
import { useIntl } from 'react-intl'
import { type ValidationTexts } from './engine/FormRules'

const defaults: ValidationTexts['defaults'] = {
  invalid: messages.invalid,
  required: messages.required,
  wholeNumber: messages.wholeNumberPrompt,
  textLength: messages.invalidLength,
  textMin: messages.shortString,
  textMax: messages.longString,
  numberMin: messages.invalidMin,
  numberMax: messages.invalidMax,
  listMin: messages.invalidMinArray,
  listMax: messages.invalidMaxArray,
}

/** What the checks of a form say in the person's language, for rules that bring no text of their own. */
export const useValidationLocale = (): ValidationTexts => {
  const intl = useIntl()
  return useMemo(() => ({ textOf: formatMessageCreator(intl), defaults }), [intl])
}
