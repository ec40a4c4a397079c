import { inLanguage } from '@zelto/platform/pageLanguage'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useContext } from 'react'
import { IntlContext, type IntlShape } from 'react-intl'

const ENGLISH = inLanguage('en')

/**
 * For a text component that shows a message: the properties that mark it as English if it has no translation yet. Without them, a
 * Spanish voice would read the English words as Spanish ones.
 */
export const useEnglishMark = (message: MessageDescriptor | string | undefined, children: ReactNode) => {
  // Null if there is no provider. Plain texts need none.
  const intl: IntlShape | null = useContext(IntlContext)
  // The children may be in another language.
  if (!message || typeof message === 'string' || children) return undefined
  // The catalog has an empty text for a message without a translation. One that isn't in the catalog may be made of Spanish texts.
  return intl?.messages?.[message.id] === '' ? ENGLISH : undefined
}
