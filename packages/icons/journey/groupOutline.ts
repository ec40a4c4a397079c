import { type Shape } from '../icon'
import { blackLine } from '../paints'

/** A line around a whole group of objects. It is drawn below them, so that only its outer half stays visible. */
export const groupOutline = (strokeWidth: number, shapes: Shape[]): Shape => ({
  ...blackLine,
  strokeWidth,
  shapes,
})
