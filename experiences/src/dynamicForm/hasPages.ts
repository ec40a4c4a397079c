import { isEmpty, isRecord } from '@zelto/utils/values'

/** Whether a response of the server is a form that has at least one page. Nobody could go on from a form without pages. */
export const hasPages = (answer: unknown) =>
  isRecord(answer) && Array.isArray(answer.pages) && !isEmpty(answer.pages)
