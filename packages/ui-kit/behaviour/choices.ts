/**
 * The chosen values after a press on the checkbox of `value`. `exclusiveWith` is the value that can only be chosen alone,
 * such as "none of these".
 */
export const toggleChoice = <Value>(
  values: readonly Value[],
  value: Value,
  exclusiveWith?: Value,
): Value[] => {
  if (values.includes(value)) return values.filter(other => other !== value)
  if (value === exclusiveWith) return [value]
  return [...values.filter(other => other !== exclusiveWith), value]
}

/**
 * The `tabIndex` of a radio in its group. The Tab key reaches only the chosen radio, or the first one if none is chosen;
 * arrow keys lead from there to the others.
 */
export const radioTabIndex = <Value>(
  options: readonly { value: Value }[],
  chosen: Value | undefined,
  index: number,
) => {
  const chosenIndex = options.findIndex(({ value }) => value === chosen)
  return index === Math.max(chosenIndex, 0) ? 0 : -1
}
