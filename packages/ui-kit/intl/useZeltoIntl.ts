import { createElement, Fragment, type ReactNode, useMemo } from 'react'
import { useIntl } from 'react-intl'
import { formatKitMessage } from './formatKitMessage'
import { type KitMessage } from './kitMessage'

/**
 * Formats the texts that kit components get. Texts of the app appear in the language of the nearest `IntlProvider`, and
 * those of the kit itself in English.
 */
export const useZeltoIntl = () => {
  const intl = useIntl()
  return useMemo(
    () => ({
      /** For texts on the screen. Tags become whatever their functions among the values render, such as a link. */
      formatMessage: (message?: KitMessage): ReactNode => {
        const content = formatKitMessage(intl, message, { tags: 'rendered' })
        // As children of a fragment the parts of a list need no keys.
        return Array.isArray(content) ? createElement(Fragment, null, ...(content as ReactNode[])) : content
      },
      /** For screen readers and system dialogs, which take only plain text. */
      formatMessageAccessibility: (message?: KitMessage): string | undefined => {
        const content = formatKitMessage(intl, message, { tags: 'text' })
        return Array.isArray(content) ? content.flat(Infinity).join('') : (content as string | undefined)
      },
    }),
    [intl],
  )
}
