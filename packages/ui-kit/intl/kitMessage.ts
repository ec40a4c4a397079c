import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'

/** The kinds of parts that a kit text is made of. The numbers are those of @formatjs/icu-messageformat-parser. */
export const PART_TYPES = { literal: 0, argument: 1, tag: 8 } as const

/** A literal text, the name of an argument, or the name of a tag with the parts inside it. */
export type MessagePart =
  | { type: typeof PART_TYPES.literal; value: string }
  | { type: typeof PART_TYPES.argument; value: string }
  | { type: typeof PART_TYPES.tag; value: string; children: MessagePart[] }

/**
 * A text of the kit, already parsed into its parts. No catalog of translations has the `id` of a kit text, so the English
 * `defaultMessage` is shown in every language.
 */
export interface KitMessageDescriptor {
  id: string
  defaultMessage: MessagePart[]
}

/** Either a text of the kit, or one of the app's translated texts. */
export type AnyDescriptor = KitMessageDescriptor | MessageDescriptor

/**
 * By name: a text, number or element for each argument, and for each tag a function that renders the content of the tag.
 */
export type KitValues = Record<string, ReactNode | ((content: ReactNode[]) => ReactNode)>

/** Everything that kit components accept as a text. A plain string is shown as it is. */
export type KitMessage =
  | string
  | AnyDescriptor
  | readonly [AnyDescriptor, KitValues?]
  | { message: AnyDescriptor; values?: KitValues }

/** Makes a text of the kit. Arguments stand in braces: `kitMessage('vA6555', 'Activate {id}')`. */
export const kitMessage = (id: string, text: string): KitMessageDescriptor => {
  // Splitting by a pattern with a group gives literals and argument names in turn.
  const pieces = text.split(/\{(\w+)\}/)
  const parts = pieces.map((value, index) => ({
    type: index % 2 === 0 ? PART_TYPES.literal : PART_TYPES.argument,
    value,
  }))
  return { id, defaultMessage: parts.filter(({ value }) => value !== '') }
}
