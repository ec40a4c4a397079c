import { useEffect, useEffectEvent, useReducer, useState } from 'react'

export interface Loaded<Data> {
  /** The data of the last load that succeeded. It stays when a later load fails. */
  data: Data | undefined
  isLoading: boolean
  /** Whether the last load has failed. */
  hasFailed: boolean
  tryAgain: () => void
}

/** A load that has ended, and which one it was. */
interface EndedLoad<Data> {
  subject: unknown
  tries: number
  hasFailed: boolean
  data: Data | undefined
}

/**
 * Loads data when a component appears, and again at each `tryAgain`. A load counts as failed if its promise rejects or
 * gives false. `load` itself has to report why.
 *
 * `subject` is what the data are about, such as the id of an article. Another one drops the data and loads again. Pass a
 * text or a number: an object that is made while rendering is another one each time, and would load for ever.
 */
export const useLoad = <Data>(load: () => Promise<Data | false>, subject?: unknown): Loaded<Data> => {
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0)
  const [lastEnded, setLastEnded] = useState<EndedLoad<Data>>()

  const startLoad = useEffectEvent(load)
  useEffect(() => {
    let isNewest = true
    const end = (result: Data | false) => {
      if (!isNewest) return
      setLastEnded(previous => {
        if (result !== false) return { subject, tries, hasFailed: false, data: result }
        return { subject, tries, hasFailed: true, data: previous?.data }
      })
    }
    startLoad().then(end, () => end(false))
    return () => {
      isNewest = false
    }
  }, [subject, tries])

  const ended = lastEnded?.subject === subject ? lastEnded : undefined
  // The result for another subject is dropped. If it were kept, it would show as the result of the new load when the component
  // returns to that subject.
  if (lastEnded && !ended) setLastEnded(undefined)

  // Until the load of this try has ended, the last one that has ended belongs to an earlier try.
  const isLoading = ended?.tries !== tries
  return { data: ended?.data, isLoading, hasFailed: !isLoading && !!ended?.hasFailed, tryAgain }
}
