import { messages } from '@zelto/translations/messages'

const getMessage = (hour: number) => {
  if (hour < 5 || hour >= 17) return messages.greetingEvening
  return hour < 12 ? messages.greetingMorning : messages.greetingAfternoon
}

export interface Names {
  nickname?: string | null
  fullName?: string | null
}

/**
 * The greeting for this time of day, by the nickname or else the first name. Undefined if the person has neither.
 */
export const getGreeting = ({ nickname, fullName }: Names, now = new Date()) => {
  const name = nickname?.trim() || fullName?.trim().split(' ')[0]
  return name ? { ...getMessage(now.getHours()), values: { name } } : undefined
}
