/**
 * One call for a burst of them, a burst being over when `wait` milliseconds pass without a call. `leading` makes
 * that call at the start of the burst, `trailing` at its end with the latest arguments; with both, a single call
 * isn't made twice.
 */
export const debounce = <Args extends unknown[]>(
  call: (...args: Args) => void,
  wait: number,
  { leading = false, trailing = true } = {},
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: Args | undefined
  const end = () => {
    const args = latest
    timer = latest = undefined
    if (trailing && args) call(...args)
  }
  return (...args: Args) => {
    const callsNow = leading && timer === undefined
    clearTimeout(timer)
    timer = setTimeout(end, wait)
    if (callsNow) call(...args)
    else latest = args
  }
}
