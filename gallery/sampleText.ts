/** A message that is in no catalog, as those of the care team. */
export const sampleText = (defaultMessage: string) => ({ id: `sample${defaultMessage}`, defaultMessage })
