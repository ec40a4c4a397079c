import { View } from 'react-native'

export interface ChatInputProps {
  /** Gets the text, which may be empty, the time, and the address of a photo. Nobody waits for it. */
  sendChatMessage: (text: string, sentOn: Date, picture: string | null) => void
  /** An option of a message has to be chosen first. */
  disabled?: boolean
  coachBannerEnabled?: boolean
  displayCoachBanner?: boolean
}

/** The bar below the chat, in which a person writes. */
const ChatInput = (_props: ChatInputProps) => <View testID="message-input" />

export default ChatInput
