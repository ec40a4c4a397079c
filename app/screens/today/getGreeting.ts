import { messages } from '@zelto/translations/messages'

const messageAt = (hour: number) => {
  if (hour < 5 || hour >= 17) return messages.greetingEvening
  return hour < 12 ? messages.greetingMorning : messages.greetingAfternoon
}

export interface Names {
  nickname?: string | null
  fullName?: string | null
}

/** The greeting for the hour on the person's clock. Nothing without a name. */
export const getGreeting = ({ nickname, fullName }: Names, now = new Date()) => {
  const name = nickname?.trim() || fullName?.trim().split(' ')[0]
  return name ? { ...messageAt(now.getHours()), values: { name } } : undefined
}
