import { type ReactNode } from 'react'
import { type IntlShape } from 'react-intl'
import {
  type AnyDescriptor,
  type KitMessage,
  type KitValues,
  type MessagePart,
  PART_TYPES,
} from './kitMessage'

/** Callers pass a descriptor alone, `[descriptor, values]` or `{ message: descriptor, values }`. All become the second. */
const readMessage = (message: Exclude<KitMessage, string>): [AnyDescriptor, KitValues?] => {
  if (Array.isArray(message)) return message as [AnyDescriptor, KitValues?]
  if ('message' in message) return [message.message, message.values]
  return [message as AnyDescriptor]
}

const showContent = (content: ReactNode[]) => content

/** Replaces the functions that render tags, so that only the text inside the tags is left. */
const withoutTagRenderers = (values: KitValues): KitValues =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'function' ? showContent : value]),
  )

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
  // Forms that a server writes may have a number in place of a text.
  if (typeof message === 'number') return String(message)
  if (!message || typeof message === 'string') return message

  const [{ id, defaultMessage }, givenValues = {}] = readMessage(message)
  const values = tags === 'text' ? withoutTagRenderers(givenValues) : givenValues

  const translate = (englishText?: string) =>
    intl.formatMessage({ id, defaultMessage: englishText }, values as Record<string, never>)

  if (typeof defaultMessage === 'string') return translate(defaultMessage)

  // A text of the kit itself. `kitMessage` has already split its English text into parts.
  const isTranslated = !!intl.messages?.[id]
  return isTranslated ? translate() : defaultMessage.map(part => renderPart(part, values))
}
