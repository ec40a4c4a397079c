/** How far the value has moved from a reference, in tenths at most. */
export const changeBetween = (reference: number, value: number) => {
  const difference = Math.round(10 * reference - 10 * value) / 10
  if (!difference) return undefined
  return { direction: difference > 0 ? 'decrease' : 'increase', amount: Math.abs(difference) } as const
}
