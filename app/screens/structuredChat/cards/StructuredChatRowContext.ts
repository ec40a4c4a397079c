import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'

/** Which action was pressed in a row. After one without an index, any can still be chosen. */
export interface Choice {
  selectedIndex?: number
}

/** What the parts of one row share. */
interface StructuredChatRowValues {
  /** Answers go to this conversation. */
  conversation: { id: string }
  choice?: Choice
  choose: (choice: Choice) => void
  /** What was typed, by the ids of the inputs. */
  inputs: Record<string, string>
  setInput: (id: string, text: string) => void
}

export const StructuredChatRowContext = createContext<StructuredChatRowValues>({
  conversation: { id: '' },
  choose: noop,
  inputs: {},
  setInput: noop,
})

/** Whether the action around an element is the chosen one. */
export const StructuredChatSelectedContext = createContext<boolean | undefined>(undefined)
