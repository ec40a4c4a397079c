import { createElement, Fragment, type ReactNode, useMemo } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { type KitMessage, type KitMessageDescriptor, type KitValues } from './kitMessage'

type Parts = KitMessageDescriptor['defaultMessage']

const join = (parts: Parts, values: KitValues): ReactNode[] =>
  parts.map(part => {
    const value = part.type === 0 ? part.value : values[part.value]
    if (!('children' in part)) return value as ReactNode
    const content = join(part.children, values)
    return typeof value === 'function' ? value(content) : content
  })

const read = (message: Exclude<KitMessage, string>) => {
  if (Array.isArray(message)) return { descriptor: message[0], values: message[1] }
  return 'message' in message
    ? { descriptor: message.message, values: message.values }
    : { descriptor: message, values: undefined }
}

const format = (intl: IntlShape, message: KitMessage | undefined, isPlain: boolean): ReactNode => {
  // A back end may send one where a text is expected.
  if (typeof message === 'number') return String(message)
  if (!message || typeof message === 'string') return message
  const { descriptor, values = {} } = read(message) as {
    descriptor: Extract<KitMessage, { id: string }>
    values?: KitValues
  }
  const used = isPlain
    ? Object.fromEntries(
        Object.entries(values).map(([name, value]) => [
          name,
          typeof value === 'function' ? (content: ReactNode[]) => content : value,
        ]),
      )
    : values
  const { id, defaultMessage } = descriptor
  if (typeof defaultMessage !== 'string' && !intl.messages?.[id]) return join(defaultMessage, used)
  return intl.formatMessage(
    { id, defaultMessage: typeof defaultMessage === 'string' ? defaultMessage : '' },
    used as Record<string, never>,
  )
}

/** The formatters of the kit's texts. */
export const useZeltoIntl = () => {
  const intl = useIntl()
  return useMemo(
    () => ({
      /** For showing: what the renderers of tags give takes the place of the tags. */
      formatMessage: (message?: KitMessage): ReactNode => {
        const shown = format(intl, message, false)
        return Array.isArray(shown) ? createElement(Fragment, null, ...(shown as ReactNode[])) : shown
      },
      /** A plain text, for screen readers and for dialogs of the system. */
      formatMessageAccessibility: (message?: KitMessage): string | undefined => {
        const shown = format(intl, message, true)
        return Array.isArray(shown) ? shown.flat(Infinity).join('') : (shown as string | undefined)
      },
    }),
    [intl],
  )
}
