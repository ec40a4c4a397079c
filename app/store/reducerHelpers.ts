/** Whether a value lies between the two bounds, without the bounds themselves. */
export const isSuccessful = (value: number | null, lower: number, upper: number) =>
  value !== null && value > lower && value < upper

/** The number of values that lie between the two bounds. */
export const countSuccessfulDays = (
  values: { value: number | null }[] | undefined,
  lower: number,
  upper: number,
) => (values ?? []).filter(({ value }) => isSuccessful(value, lower, upper)).length

/** Adds the text to the list, or removes it if it is there. */
export const immutableSpliceString = (list: string[], text: string) => {
  const index = list.indexOf(text)
  return index < 0 ? [...list, text] : list.filter((_, each) => each !== index)
}

export const trueFn = () => true
