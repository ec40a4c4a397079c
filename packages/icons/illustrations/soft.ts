import { type Shape } from '../icon'

const STEPS = Array.from({ length: 12 }, (_, step) => step / 20)

/** A shape again and again, smaller towards a point: soft light, or with black a soft shadow. */
export const soft = (
  shape: Exclude<Shape, string>,
  x: number,
  y: number,
  fillOpacity: number,
  fill = 'white',
): Shape => ({
  fill,
  fillOpacity,
  shapes: STEPS.map(step => ({
    ...shape,
    transform: `translate(${x * step} ${y * step}) scale(${1 - step})`,
  })),
})
