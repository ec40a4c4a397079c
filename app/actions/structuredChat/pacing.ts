import { type StructuredChatActivity } from '@zelto/wire/structuredChat'

export const TIME_BETWEEN_ACTIVITIES = 500
/** How long a dot of the typing indicator takes to light up, and as long again to fade. */
export const INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION = 150

const CHARACTERS_PER_PULSE = 30

export const isActivityATextMessage = (activity?: StructuredChatActivity) => !!activity?.text

/** How long the next activity waits, in milliseconds: the longer the text, the longer the bot seems to type. */
export const getTimeBetweenSteps = (activity?: StructuredChatActivity) => {
  const pulses = Math.max(1, Math.round((activity?.text?.length ?? 0) / CHARACTERS_PER_PULSE))
  return Math.max(TIME_BETWEEN_ACTIVITIES, 3 * pulses * INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION)
}

/** How long a message of the bot shows typing dots before its text. */
export const getTimeForPlaceholder = (activity?: StructuredChatActivity) =>
  0.75 * getTimeBetweenSteps(activity)
