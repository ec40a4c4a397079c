interface Options {
  /** Asks once more. Nobody waits for the answer. */
  ask: () => void
  /** Looked at before each time. */
  isOver?: () => boolean
  /** Called after the last time. */
  onDeadline: () => void
  timeoutMs: number
  intervalMs: number
  /** Ends it at any time. */
  signal?: AbortSignal
}

/** Asks at once, then at intervals, and for the last time when the time is up. Resolves when it has ended. */
export const poll = ({ ask, isOver, onDeadline, timeoutMs, intervalMs, signal }: Options) =>
  new Promise<void>(resolve => {
    const deadline = Date.now() + timeoutMs
    let timer: ReturnType<typeof setTimeout> | undefined
    signal?.addEventListener('abort', () => {
      clearTimeout(timer)
      resolve()
    })
    const step = () => {
      if (signal?.aborted || isOver?.()) return resolve()
      ask()
      if (Date.now() < deadline) {
        timer = setTimeout(step, intervalMs)
        return undefined
      }
      onDeadline()
      return resolve()
    }
    step()
  })
