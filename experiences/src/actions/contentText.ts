/**
 * Turns a text of the back end into a message, as components expect it. No catalog of translations has a message with this
 * id, so the text is shown as it is in every language.
 */
export const contentText = (kind: string, id: string, text: string | null | undefined) => ({
  id: `${kind}${id}`,
  // For an empty text, react-intl would show the id.
  defaultMessage: text || ' ',
})

/** Like `contentText`, but undefined if there is no text. */
export const optionalText = (kind: string, id: string, text: string | null | undefined) =>
  text ? contentText(kind, id, text) : undefined
