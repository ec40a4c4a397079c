import { Chat } from '../conversation/Chat'
import { ChatProvider } from '../conversation/ChatProvider'
import { CARE_PLAN } from './carePlan'
import { CHAT_MESSAGES } from './messages'

/** A conversation with sample messages, which needs no back end. Answers aren't sent. */
export const ChatScreen = ({ now }: { now?: Date }) => (
  <ChatProvider
    coach={CARE_PLAN.user_care_team.permanent_coach}
    isApplicant={false}
    messages={CHAT_MESSAGES}
    now={now}
    planDefinitionName="reversal"
  >
    <Chat />
  </ChatProvider>
)
