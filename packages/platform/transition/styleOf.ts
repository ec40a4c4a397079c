import type { TransitionValues } from './types'

const TRANSFORMS = { x: 'translateX', y: 'translateY', scaleY: 'scaleY' } as const

/** The style with these values. `valueOf` can put something animated in the place of each. */
export const styleOf = (values: TransitionValues, valueOf: (key: keyof TransitionValues) => unknown) => {
  const style: Record<string, unknown> = {}
  const transform: Record<string, unknown>[] = []
  for (const key of Object.keys(values) as (keyof TransitionValues)[])
    if (key in TRANSFORMS) transform.push({ [TRANSFORMS[key as keyof typeof TRANSFORMS]]: valueOf(key) })
    else style[key] = valueOf(key)
  return transform.length ? { ...style, transform } : style
}
