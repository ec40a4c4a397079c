import { type ReactNode, useEffect, useState } from 'react'

/** Renders its children one frame later, so that what surrounds them is seen first. */
export const DeferredRender = ({ children }: { children: ReactNode }) => {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDue(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  return isDue && children
}
