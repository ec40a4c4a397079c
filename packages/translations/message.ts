/** A text of the app: `id` finds it in the catalog of the person's language, `defaultMessage` is its English wording. */
export interface MessageDescriptor {
  id: string
  defaultMessage: string
  /** For translators; never shown. */
  description?: string
}

/** What a component takes as a text: a message, a message with its values, or a text that is shown as it is. */
export type ZeltoIntlMessage =
  | MessageDescriptor
  | { message: MessageDescriptor; values?: Record<string, unknown>; options?: Record<string, unknown> }
  | string
