import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type CareTeamMember } from '@zelto/wire/carePlan'
import { type ReactNode } from 'react'
import { type AssistantDialog } from '../dialog/AssistantDialog'
import { REVERSAL_PLAN } from '../reversalPlan'
import { type ConversationMessage } from './ConversationMessage'

interface ChatContext {
  coach?: CareTeamMember | null
  isApplicant: boolean
  /** From the oldest to the most recent. */
  messages: ConversationMessage[]
  /** The current time. Messages show when they were sent relative to it, such as "Yesterday". */
  now: Date
  planDefinitionName: string
  /** Sends an answered dialog. Resolves to false if that has failed. */
  saveDialog?: (dialog: AssistantDialog) => Promise<boolean | void>
}

const [Provider, useChatContext] = createParts<ChatContext>(
  'Do not use `useChatContext` without a parent `ChatProvider`.',
)

export { useChatContext }

// React Compiler doesn't allow `new Date()` in a component, because the result changes with each render. Here that is intended.
const currentTime = () => new Date()

/** Provides the conversation that a `Chat` inside it shows. */
export const ChatProvider = ({
  coach,
  isApplicant = false,
  messages = [],
  now = currentTime(),
  planDefinitionName = REVERSAL_PLAN,
  saveDialog,
  children,
}: Partial<ChatContext> & { children?: ReactNode }) => (
  <Provider value={{ coach, isApplicant, messages, now, planDefinitionName, saveDialog }}>
    {children}
  </Provider>
)
