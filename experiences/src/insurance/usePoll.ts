import { useEffect, useEffectEvent } from 'react'
import { poll, type PollTimes } from './poll'

interface Options<Subject, Response> extends PollTimes {
  /** What the insurer is asked about. Another object starts the polling anew, and undefined ends it. */
  subject: Subject | undefined
  ask: (subject: Subject) => Promise<Response | undefined>
  onResponse: (response: Response) => void
  onTimeout: () => void
}

/** Polls for an insurer's response (`poll`) as long as there is a `subject` and the component is mounted. */
export const usePoll = <Subject extends object, Response>({
  subject,
  delayMs,
  intervalMs,
  timeoutMs,
  ...callbacks
}: Options<Subject, Response>) => {
  // The polling outlasts many renders, so it always calls the functions of the latest one.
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
