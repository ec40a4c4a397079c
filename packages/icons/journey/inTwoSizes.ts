import { box } from '../box'
import { icon, type Shape } from '../icon'

const enlargement = 5 / 3

/** An icon of 48 by 48, and the same picture enlarged in the middle of a canvas of the given size. */
export const inTwoSizes = (strokeWidth: number, width: number, height: number, shapes: Shape[]) => {
  const left = (width - 48 * enlargement) / 2
  const top = (height - 48 * enlargement) / 2
  return [
    icon({ surface: { ...box(48, 48), strokeWidth }, shapes }),
    icon({
      surface: { ...box(width, height), strokeWidth },
      shapes: [{ transform: `translate(${left} ${top}) scale(${enlargement})`, shapes }],
    }),
  ] as const
}
