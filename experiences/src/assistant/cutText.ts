/** Keeps the beginning of a text that is longer than the limit. */
export const cutText = (text: string, limit: number, kept = limit) =>
  text.length > limit ? `${text.slice(0, kept)}...` : text
