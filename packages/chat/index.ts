// The package's entry for websites. This project's own packages import its modules by their paths instead.

// Registers the drawings that the kit's `Icon` finds by their names.
import '@zelto/ui-kit/icons/iconComponents'

export { SupportBanner } from './banners/SupportBanner'
export { Banner, UrgencyBanner } from './banners/UrgencyBanner'
export { Icon as StructuredChatIcon } from './cards/Icon'
export { Image as StructuredChatImage } from './cards/Image'
export { TextBlock } from './cards/TextBlock'
export { TextInput as StructuredChatTextInput } from './cards/TextInput'
export { Chat } from './conversation/Chat'
export { ChatProvider, useChatContext } from './conversation/ChatProvider'
export { MultiMessage } from './conversation/MultiMessage'
export { OptionType, PromptDataType, ResponseSubtype, ResponseType } from './dialog/AssistantDialog'
export { DecoratedChatItem } from './dialog/DecoratedChatItem'
export { convertDialogToResponse } from './dialog/dialogOnWire'
export { DialogProvider, useDialogContext } from './dialog/DialogProvider'
export { formatDialogForRequest } from './dialog/formatDialogForRequest'
export { PromptUserForResponse } from './dialog/PromptUserForResponse'
export {
  convertFieldValuesToDialogResponses,
  updateDialogWithResponses,
  updateResponses,
} from './dialog/responses'
export { CommonSupportTopics } from './resources/CommonSupportTopics'
export { ZENDESK_SCREEN_ID, ZENDESK_SCREEN_NAME } from './resources/helpCenterScreen'
export { ResourcesScreen } from './resources/ResourcesScreen'
export { ChatScreen } from './samples/ChatScreen'
