/**
 * At most one call in `wait` milliseconds. `leading` makes the first one at once, `trailing` makes one with the latest
 * arguments when the time is over.
 */
export const throttle = <Args extends unknown[]>(
  call: (...args: Args) => void,
  wait: number,
  { leading = true, trailing = true } = {},
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: Args | undefined
  const end = () => {
    const args = latest
    timer = args && setTimeout(end, wait)
    latest = undefined
    if (args) call(...args)
  }
  return (...args: Args) => {
    const isFirst = timer === undefined
    timer ??= setTimeout(end, wait)
    if (isFirst && leading) call(...args)
    else if (trailing) latest = args
  }
}
