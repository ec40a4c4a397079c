import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type CareTeamMember } from '@zelto/wire/carePlan'
import { type ReactNode } from 'react'
import { type AssistantDialog } from '../dialog/AssistantDialog'
import { type ConversationMessage } from './ConversationMessage'

interface ChatContext {
  coach?: CareTeamMember | null
  isApplicant: boolean
  /** The most recent one is the last. */
  messages: ConversationMessage[]
  /** The times of the messages are told relative to it. */
  now: Date
  planDefinitionName: string
  /** Sends an answered dialog, and gives false if it wasn't sent. */
  saveDialog?: (dialog: AssistantDialog) => Promise<boolean | void>
}

const [Provider, useChatContext] = createParts<ChatContext>(
  'Do not use `useChatContext` without a parent `ChatProvider`.',
)

export { useChatContext }

const currentTime = () => new Date()

/** Gives the conversation inside it what it shows. */
export const ChatProvider = ({
  coach,
  isApplicant = false,
  messages = [],
  now = currentTime(),
  planDefinitionName = 'reversal',
  saveDialog,
  children,
}: Partial<ChatContext> & { children?: ReactNode }) => (
  <Provider value={{ coach, isApplicant, messages, now, planDefinitionName, saveDialog }}>
    {children}
  </Provider>
)
