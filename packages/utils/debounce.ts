/**
 * Makes a function that turns a burst of calls into one. A burst is over when `wait` milliseconds pass without a call.
 *
 * - `leading`: the first call goes through at once.
 * - `trailing`: the last call goes through when the burst is over, unless it was also the first and went through already.
 */
export const debounce = <Args extends unknown[]>(
  call: (...args: Args) => void,
  wait: number,
  { leading = false, trailing = true } = {},
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let pendingArgs: Args | undefined

  const endBurst = () => {
    const args = pendingArgs
    timer = undefined
    pendingArgs = undefined
    if (trailing && args) call(...args)
  }

  return (...args: Args) => {
    const isFirst = timer === undefined
    clearTimeout(timer)
    timer = setTimeout(endBurst, wait)
    if (isFirst && leading) call(...args)
    else pendingArgs = args
  }
}
