/** Whether there is a value between the two bounds. The bounds themselves don't count. */
export const isBetween = (value: number | null, lower: number, upper: number) =>
  value !== null && value > lower && value < upper

/** Counts the days whose value lies between the two bounds of its target range. */
export const countSuccessfulDays = (
  days: { value: number | null }[] | undefined,
  lower: number,
  upper: number,
) => (days ?? []).filter(({ value }) => isBetween(value, lower, upper)).length

/**
 * Selects or deselects an option: returns a list without this text if it was there, and otherwise one with it at the end. The
 * given list stays unchanged.
 */
export const immutableSpliceString = (list: string[], text: string) => {
  const index = list.indexOf(text)
  return index < 0 ? [...list, text] : list.filter((_, i) => i !== index)
}
