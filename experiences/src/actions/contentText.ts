/** The wording of the care team as a message. No catalog has its id, so it is the same in every language. */
export const contentText = (kind: string, id: string, text: string | null | undefined) => ({
  id: `${kind}${id}`,
  // Without any wording the id would be shown.
  defaultMessage: text || ' ',
})

/** The same, and nothing without a text. */
export const optionalText = (kind: string, id: string, text: string | null | undefined) =>
  text ? contentText(kind, id, text) : undefined
