import { type StructuredChatActivity } from '@zelto/wire/structuredChat'

// How fast the chat shows what the bot says, as if it were typing. All times are in milliseconds.

/** The shortest pause before the next activity. */
export const TIME_BETWEEN_ACTIVITIES = 500

/** How long each of the three typing dots takes to light up, and then again to fade. */
export const INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION = 150

/** For each 30 characters, the bot seems to type as long as it takes the three dots to light up. */
const CHARACTERS_PER_PULSE = 30

/** Cards and suggested replies have no text. */
export const isActivityATextMessage = (activity?: StructuredChatActivity) => !!activity?.text

/** How long the bot seems to type an activity. `activityQueue.ts` waits as long again before it shows the next one. */
export const getTimeBetweenSteps = (activity?: StructuredChatActivity) => {
  const pulses = Math.max(1, Math.round((activity?.text?.length ?? 0) / CHARACTERS_PER_PULSE))
  return Math.max(TIME_BETWEEN_ACTIVITIES, 3 * pulses * INCOMING_CHAT_PLACEHOLDER_ANIM_DURATION)
}

/** How long a message of the bot shows typing dots before its text appears. */
export const getTimeForPlaceholder = (activity?: StructuredChatActivity) =>
  0.75 * getTimeBetweenSteps(activity)
