import { useFlags } from '../../../flags/useFlags'

const FLAGS = {
  canLoadNewer: ['assistant_chat_messages', 'getBooleanFlagWithReason'],
  showsHint: ['show_chat_animated_prompt_user_response', 'getBooleanFlagWithReason'],
  blocksInput: ['block_chatinput_when_user_is_prompted', 'getBooleanFlagWithReason'],
} as const

export const useChatFlags = () => useFlags(FLAGS).flags
