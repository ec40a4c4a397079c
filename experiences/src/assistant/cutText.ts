/** Shortens a text that is longer than `limit` to its first `kept` characters and "...". */
export const cutText = (text: string, limit: number, kept = limit) =>
  text.length > limit ? `${text.slice(0, kept)}...` : text
