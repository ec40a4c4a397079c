import { useEffect, useState } from 'react'
import { styleOf } from './styleOf'
import type { TransitionValues } from './types'

export type { TransitionValues } from './types'

const PROPERTIES = 'background-color, border-color, color, opacity, width, height, transform'

/**
 * Returns the style of an Animated component, which moves to these values whenever they change. With `initial`, it also moves from
 * those when it first appears.
 */
export const useTransition = (values: TransitionValues, duration: number, initial?: TransitionValues) => {
  const [hasStarted, setStarted] = useState(!initial)
  useEffect(() => {
    // A browser only moves between values of which it has already drawn the first.
    const frame = requestAnimationFrame(() => setStarted(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  const currentValues = hasStarted ? values : { ...values, ...initial }
  // The types of Animated styles don't know these properties.
  const transition: object = { transitionProperty: PROPERTIES, transitionDuration: `${duration}ms` }
  return { ...styleOf(currentValues, key => currentValues[key]), ...transition }
}
