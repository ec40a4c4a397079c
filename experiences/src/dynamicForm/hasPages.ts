import { hasList } from '@zelto/utils/values'

/** Whether an answer is a form that people can fill in. One without any page would lead nowhere. */
export const hasPages = (answer: unknown) =>
  hasList('pages')(answer) && (answer as { pages: unknown[] }).pages.length > 0
