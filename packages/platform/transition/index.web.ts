import { useEffect, useState } from 'react'
import { styleOf } from './styleOf'
import type { TransitionValues } from './types'

export type { TransitionValues } from './types'

const PROPERTIES = 'background-color, border-color, color, opacity, width, height, transform'

/** The style of an Animated component that moves to these values whenever they change. */
export const useTransition = (values: TransitionValues, duration: number, initial?: TransitionValues) => {
  const [hasStarted, setStarted] = useState(!initial)
  useEffect(() => {
    // The browser has to show the initial values once.
    const frame = requestAnimationFrame(() => setStarted(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  const shown = hasStarted ? values : { ...values, ...initial }
  // The types of Animated styles don't know these properties.
  const transition: object = { transitionProperty: PROPERTIES, transitionDuration: `${duration}ms` }
  return { ...styleOf(shown, key => shown[key]), ...transition }
}
