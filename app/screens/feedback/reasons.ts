import { messages } from '@zelto/translations/messages'

/** The reasons to choose from. Their values are the English texts, whatever the patient's language is. */
export const REASONS = [
  messages.insightFeedbackAlreadyKnew,
  messages.insightFeedbackNotInterested,
  messages.insightFeedbackDoesNotReflectExperience,
  messages.insightFeedbackOther,
].map(labelMessage => ({ labelMessage, value: labelMessage.defaultMessage }))

export const OTHER = messages.insightFeedbackOther.defaultMessage

/** Returns "dislike: I already knew this information", for example, or "dislike: Other - " with the patient's own words. */
export const createEntityValue = (value: string, reason = '', comments = '') =>
  `${value}: ${reason}${reason === OTHER ? ` - ${comments}` : ''}`
