import { messages } from '@zelto/translations/messages'

/** The pages of the history, from left to right. */
export const HISTORY_SEGMENTS = [
  { value: 'all', title: messages.historyAllTime },
  { value: 'month', title: messages.historyPastMonth },
  { value: 'daily', title: messages.historyDaily },
] as const

export type HistorySegment = (typeof HISTORY_SEGMENTS)[number]['value']
