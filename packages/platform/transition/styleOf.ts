import type { TransitionValues } from './types'

const TRANSFORMS = { x: 'translateX', y: 'translateY', scaleY: 'scaleY' } as const

const isTransform = (key: keyof TransitionValues): key is keyof typeof TRANSFORMS => key in TRANSFORMS

/** Returns a style with the same properties as `values`. What each of them is set to comes from `valueOf`. */
export const styleOf = (values: TransitionValues, valueOf: (key: keyof TransitionValues) => unknown) => {
  const style: Record<string, unknown> = {}
  const transform: Record<string, unknown>[] = []
  for (const key of Object.keys(values) as (keyof TransitionValues)[])
    if (isTransform(key)) transform.push({ [TRANSFORMS[key]]: valueOf(key) })
    else style[key] = valueOf(key)
  return transform.length ? { ...style, transform } : style
}
