/** Returns how much a value has changed, rounded to one decimal. Undefined if it hasn't. */
export const changeBetween = (previous: number, current: number) => {
  const difference = Math.round(10 * previous - 10 * current) / 10
  if (!difference) return undefined
  return { direction: difference > 0 ? 'decrease' : 'increase', amount: Math.abs(difference) } as const
}
