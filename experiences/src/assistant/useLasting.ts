import { useEffect, useEffectEvent } from 'react'

/** Acts on a text once it has stayed the same for so long. */
export const useLasting = (text: string | undefined, delayMs: number, act: (text: string) => void) => {
  const latest = useEffectEvent(act)
  useEffect(() => {
    if (!text) return undefined
    const timer = setTimeout(() => latest(text), delayMs)
    return () => clearTimeout(timer)
  }, [text, delayMs])
}
