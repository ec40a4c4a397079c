import { useEffect, useEffectEvent, useReducer, useState } from 'react'

export interface Loaded<Data> {
  /** Stays when a later load fails. */
  data: Data | undefined
  isLoading: boolean
  /** Whether the latest load has failed. */
  hasFailed: boolean
  tryAgain: () => void
}

/**
 * Loads what a page shows: at first, at each `tryAgain`, and for each new `subject`, such as the id of an article. Of
 * several loads only the newest counts. A load has failed if it rejects or gives false; who makes it reports why.
 */
export const useLoad = <Data>(load: () => Promise<Data | false>, subject?: unknown): Loaded<Data> => {
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0)
  const [ended, setEnded] = useState<{ subject: unknown; tries: number; data?: Data; hasFailed: boolean }>()
  const start = useEffectEvent(load)
  useEffect(() => {
    let isNewest = true
    const end = (result: Data | false) => {
      if (!isNewest) return
      setEnded(before => {
        if (result !== false) return { subject, tries, hasFailed: false, data: result }
        return {
          subject,
          tries,
          hasFailed: true,
          data: before?.subject === subject ? before?.data : undefined,
        }
      })
    }
    start().then(end, () => end(false))
    return () => {
      isNewest = false
    }
  }, [subject, tries])
  const latest = ended?.subject === subject ? ended : undefined
  const isLoading = latest?.tries !== tries
  return { data: latest?.data, isLoading, hasFailed: !isLoading && !!latest?.hasFailed, tryAgain }
}
