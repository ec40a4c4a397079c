import { SupportBanner } from '@zelto/chat/banners/SupportBanner'
import { messages } from '@zelto/translations/messages'

/** Stands under the chat with the care team, for questions that support answers sooner. */
export const ChatSLABanner = ({ onPressContactSupport }: { onPressContactSupport: () => void }) => (
  <SupportBanner
    onPressContactSupport={onPressContactSupport}
    question={messages.chatSLABannerDescription}
    link={messages.chatSLABannerLink}
  />
)
