import { useEffect, useEffectEvent } from 'react'

/** Calls a function with a text once the text has stayed the same for `delayMs`. Without a text nothing is called. */
export const useDebouncedEffect = (
  text: string | undefined,
  delayMs: number,
  onSettled: (text: string) => void,
) => {
  const callLatest = useEffectEvent(onSettled)
  useEffect(() => {
    if (!text) return undefined
    const timer = setTimeout(() => callLatest(text), delayMs)
    return () => clearTimeout(timer)
  }, [text, delayMs])
}
