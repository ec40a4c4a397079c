interface Limits {
  /** Texts up to this length stay complete. */
  maxLength: number
  /** How many characters of a longer text are kept. "..." follows them. */
  keptLength: number
}

/** Shortens a text that is too long for its place on a card. */
export const cutText = (text: string, { maxLength, keptLength }: Limits) =>
  text.length > maxLength ? `${text.slice(0, keptLength)}...` : text
