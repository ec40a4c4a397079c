/*
 * Reads the chat's three boolean feature flags in one call, under names that tell what each
 * switches.
 */
import { useFlags } from '../../../flags/useFlags'

const FLAGS = {
  canLoadNewer: ['assistant_chat_messages', 'getBooleanFlag'],
  showsHint: ['show_chat_animated_prompt_user_response', 'getBooleanFlag'],
  blocksInput: ['block_chatinput_when_user_is_prompted', 'getBooleanFlag'],
} as const

export const useChatFlags = () => useFlags(FLAGS).flags
