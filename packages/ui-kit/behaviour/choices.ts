/** The chosen values once `value` has been pressed. `exclusiveWith` is the value that stands only alone. */
export const toggleChoice = <Value>(
  values: readonly Value[],
  value: Value,
  exclusiveWith?: Value,
): Value[] => {
  if (values.includes(value)) return values.filter(other => other !== value)
  if (value === exclusiveWith) return [value]
  return [...values.filter(other => other !== exclusiveWith), value]
}

/** In a group of radios the Tab key goes to the chosen one, or to the first; arrow keys go on from there. */
export const radioTabIndex = <Value>(
  options: readonly { value: Value }[],
  chosen: Value | undefined,
  index: number,
) => {
  const reached = Math.max(
    0,
    options.findIndex(({ value }) => value === chosen),
  )
  return index === reached ? 0 : -1
}
