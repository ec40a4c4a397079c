/** The number of values that lie between the two bounds, without the bounds themselves. */
export const countSuccessfulDays = (values: { value: number }[] | undefined, lower: number, upper: number) =>
  (values ?? []).filter(({ value }) => value > lower && value < upper).length

/** Adds the text to the list, or removes it if it is there. */
export const immutableSpliceString = (list: string[], text: string) => {
  const index = list.indexOf(text)
  return index < 0 ? [...list, text] : list.filter((_, each) => each !== index)
}

export const trueFn = () => true
