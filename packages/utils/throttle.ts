/**
 * Makes a function that calls `call` at most once in `wait` milliseconds.
 *
 * - `leading`: the first call goes through at once.
 * - `trailing`: of the calls during the wait, the last one goes through when the wait is over. Otherwise they are dropped.
 */
export const throttle = <Args extends unknown[]>(
  call: (...args: Args) => void,
  wait: number,
  { leading = true, trailing = true } = {},
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let pendingArgs: Args | undefined

  const endWait = () => {
    timer = undefined
    if (!pendingArgs) return
    const args = pendingArgs
    pendingArgs = undefined
    timer = setTimeout(endWait, wait)
    call(...args)
  }

  return (...args: Args) => {
    const isWaiting = timer !== undefined
    if (!isWaiting) timer = setTimeout(endWait, wait)
    if (!isWaiting && leading) call(...args)
    else if (trailing) pendingArgs = args
  }
}
