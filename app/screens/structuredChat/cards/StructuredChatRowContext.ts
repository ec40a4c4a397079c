import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'
import { type StructuredChatAnswer } from '../../../actions/structuredChat/sendStructuredChatMessage'

/**
 * What the person has chosen among the quick replies of an activity, or among the buttons of a card:
 * - 'open': nothing yet, so all of them can be pressed.
 * - A number: the one with this index. None can be pressed any more.
 * - 'closed': it is too late to choose, so none can be pressed.
 */
export type Choice = 'open' | 'closed' | number

/** What the quick replies or cards of one activity share. */
interface StructuredChatRowValues {
  choice: Choice
  /** Sends the answer to the bot. With the index of the pressed button, that button is then chosen. */
  sendAnswer: (answer: StructuredChatAnswer, index?: number) => void
  /** What the person has typed into the card, by the ids of its text inputs. */
  inputs: Record<string, string>
  setInput: (inputId: string, text: string) => void
}

export const StructuredChatRowContext = createContext<StructuredChatRowValues>({
  choice: 'open',
  sendAnswer: noop,
  inputs: {},
  setInput: noop,
})

/** Whether an element of a card is within the button that the person has chosen. */
export const StructuredChatSelectedContext = createContext(false)
