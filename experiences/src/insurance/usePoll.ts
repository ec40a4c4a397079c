import { useEffect, useEffectEvent } from 'react'
import { poll, type PollTimes } from './poll'

interface Options<Subject, Response> extends PollTimes {
  /**
   * What the insurer is asked about, or undefined if nobody is asked. Another object starts the polling anew, so this has to
   * be the same object in each render.
   */
  subject: Subject | undefined
  ask: (subject: Subject) => Promise<Response | undefined>
  onResponse: (response: Response) => void
  onTimeout: () => void
}

/** Polls for an insurer's response, as `poll` does, as long as there is a `subject` and the component is mounted. */
export const usePoll = <Subject extends object, Response>({
  subject,
  delayMs,
  intervalMs,
  timeoutMs,
  ...callbacks
}: Options<Subject, Response>) => {
  // The polling goes on over many renders. It always calls the functions of the latest one.
  const ask = useEffectEvent(callbacks.ask)
  const onResponse = useEffectEvent(callbacks.onResponse)
  const onTimeout = useEffectEvent(callbacks.onTimeout)

  useEffect(() => {
    if (!subject) return undefined
    return poll({
      ask: () => ask(subject),
      onResponse: response => onResponse(response),
      onTimeout: () => onTimeout(),
      delayMs,
      intervalMs,
      timeoutMs,
    })
  }, [subject, delayMs, intervalMs, timeoutMs])
}
