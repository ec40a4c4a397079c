import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'

/** The action that was chosen in a row. There is none before the first choice. */
export interface Choice {
  selectedIndex: number
}

/** What the parts of one row share. */
interface StructuredChatRowValues {
  /** Answers go to this conversation. */
  conversation: { id: string }
  choice?: Choice
  choose: (index: number) => void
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
