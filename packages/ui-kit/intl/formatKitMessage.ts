import { type ReactNode } from 'react'
import { type IntlShape } from 'react-intl'
import {
  type AnyDescriptor,
  type KitMessage,
  type KitValues,
  type MessagePart,
  PART_TYPES,
} from './kitMessage'

interface MessageWithValues {
  descriptor: AnyDescriptor
  values?: KitValues
}

/** Callers pass a descriptor alone, `[descriptor, values]` or `{ message: descriptor, values }`. */
const readMessage = (message: Exclude<KitMessage, string>): MessageWithValues => {
  if (Array.isArray(message)) return { descriptor: message[0], values: message[1] }
  if ('message' in message) return { descriptor: message.message, values: message.values }
  return { descriptor: message as AnyDescriptor }
}

const renderOnlyContent = (content: ReactNode[]) => content

/** Replaces the functions that render tags, so that only the text inside the tags is left. */
const withoutTagRenderers = (values: KitValues): KitValues =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'function' ? renderOnlyContent : value,
    ]),
  )

/** Formats one part of a text of the kit. react-intl does the same for texts of the app. */
const renderPart = (part: MessagePart, values: KitValues): ReactNode => {
  if (part.type === PART_TYPES.literal) return part.value
  const value = values[part.value]
  if (part.type === PART_TYPES.argument) return value as ReactNode
  const content = part.children.map(child => renderPart(child, values))
  return typeof value === 'function' ? value(content) : content
}

/**
 * Formats a text of the kit or of the app. The result may be a list of parts. With `tags: 'rendered'` each tag becomes
 * what its function among the values makes of it; with `tags: 'text'` only the text inside it is left.
 */
export const formatKitMessage = (
  intl: IntlShape,
  message: KitMessage | undefined,
  { tags }: { tags: 'rendered' | 'text' },
): ReactNode => {
  // Against its type, a text may be a number: forms that a server writes aren't checked.
  if (typeof message === 'number') return String(message)
  if (!message || typeof message === 'string') return message

  const { descriptor, values: givenValues = {} } = readMessage(message)
  const { id, defaultMessage } = descriptor
  const values = tags === 'text' ? withoutTagRenderers(givenValues) : givenValues

  const translate = (englishText?: string) =>
    intl.formatMessage({ id, defaultMessage: englishText }, values as Record<string, never>)

  const isTextOfApp = typeof defaultMessage === 'string'
  if (isTextOfApp) return translate(defaultMessage)

  // A text of the kit itself, whose English text `kitMessage` has split into parts. They are used unless a catalog translates it.
  const isTranslated = !!intl.messages?.[id]
  return isTranslated ? translate() : defaultMessage.map(part => renderPart(part, values))
}
