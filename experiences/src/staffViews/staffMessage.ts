/** Makes a message that only staff see. Such messages aren't translated, so the catalogs don't have them. */
export const staffMessage = (id: string, defaultMessage: string, description?: string) => ({
  id,
  defaultMessage,
  description,
})
