import { isEmpty, isRecord } from '@zelto/utils/values'

/** Whether an answer is a form that people can fill in. One without any page would lead nowhere. */
export const hasPages = (answer: unknown) =>
  isRecord(answer) && Array.isArray(answer.pages) && !isEmpty(answer.pages)
