const MAX_QUOTE = 80

/**
 * Shortens what a person has written to one line. Removes the note "{From Quick Answers}", which the app puts in front of some
 * messages.
 */
export const quote = (text: string) => {
  const line = text
    .replace(/^\{.*?\}/, '')
    .trim()
    .replace(/\s+/g, ' ')
  return line.length > MAX_QUOTE ? `${line.slice(0, MAX_QUOTE).replace(/\s+\S*$/, '')}…` : line || '…'
}
