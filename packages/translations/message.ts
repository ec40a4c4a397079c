/** A text of the app. The `id` is its key in the catalog of each language, and `defaultMessage` the English text. */
export interface MessageDescriptor {
  id: string
  defaultMessage: string
  /** For translators; never shown. */
  description?: string
}

/** The type of texts that components accept: a message, a message with values for its placeholders, or a plain text. */
export type ZeltoIntlMessage =
  | MessageDescriptor
  | { message: MessageDescriptor; values?: Record<string, unknown>; options?: Record<string, unknown> }
  | string
