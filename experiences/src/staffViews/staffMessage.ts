/** A text that only staff read, so it is in no catalog. */
export const staffMessage = (id: string, defaultMessage: string, description?: string) => ({
  id,
  defaultMessage,
  description,
})
