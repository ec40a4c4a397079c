import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'

/** A part of a text: a literal (0), an argument (1), or a tag with its content (8). */
type MessageElement = { type: 0 | 1; value: string } | { type: 8; value: string; children: MessageElement[] }

/** A text of the kit. No catalog has one, so it reads the same in every language. */
export interface KitMessageDescriptor {
  id: string
  defaultMessage: MessageElement[]
}

type Descriptor = KitMessageDescriptor | MessageDescriptor

/** For an argument its text or number, for a tag a function that makes something of its content. */
export type KitValues = Record<string, ReactNode | ((content: ReactNode[]) => ReactNode)>

/** Whatever the kit takes for a text. A plain string is shown as it is. */
export type KitMessage =
  | Descriptor
  | string
  | readonly [Descriptor, KitValues?]
  | { message: Descriptor; values?: KitValues }

/** A text. The argument that it names, if any, stands at its end. */
export const kitMessage = (id: string, text: string, argument?: string): KitMessageDescriptor => ({
  id,
  defaultMessage: [{ type: 0, value: text }, ...(argument ? [{ type: 1 as const, value: argument }] : [])],
})
