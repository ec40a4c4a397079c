import { getPageScroll } from '@zelto/platform/elementRect'
import { type ElementRect } from '@zelto/platform/elementRect/types'

/** Where a popover goes, seen from its target. */
export const RelativePosition = { Above: 'above', Below: 'below', Right: 'right', Left: 'left' } as const

export type RelativePositionValue = (typeof RelativePosition)[keyof typeof RelativePosition]

/**
 * The place of a popover that touches its target, in CSS. The offsets are where on the page the view is that the popover
 * is placed in.
 */
export const getStylesFromTargetElementRect = (
  { left, top, right, bottom, width, height }: ElementRect,
  position: RelativePositionValue,
  popoverWidth: number,
  popoverHeight = 60,
  offsets = { left: 0, top: 0 },
) => {
  const centred = left + width / 2 - popoverWidth / 2
  const middle = bottom - height / 2 - popoverHeight / 2
  const places = {
    above: [centred, top - popoverHeight],
    below: [centred, top + height],
    left: [left - popoverWidth, middle],
    right: [right, middle],
  } as const
  const [x, y] = places[position] ?? places.above
  const scroll = getPageScroll()
  return { left: `${x - offsets.left + scroll.x}px`, top: `${y - offsets.top + scroll.y}px` }
}
