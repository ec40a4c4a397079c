import { messages } from '@zelto/translations/messages'

/** The reasons for a dislike, each with its English text as its value in every language. */
export const REASONS = [
  messages.insightFeedbackAlreadyKnew,
  messages.insightFeedbackNotInterested,
  messages.insightFeedbackDoesNotReflectExperience,
  messages.insightFeedbackOther,
].map(labelMessage => ({ labelMessage, value: labelMessage.defaultMessage }))

export const OTHER = messages.insightFeedbackOther.defaultMessage

/** "dislike: I already knew this information", or "dislike: Other - " with the patient's own words. */
export const createEntityValue = (value: string, reason = '', comments = '') =>
  `${value}: ${reason}${reason === OTHER ? ` - ${comments}` : ''}`
