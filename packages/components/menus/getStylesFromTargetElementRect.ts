import { getPageScroll } from '@zelto/platform/elementRect'
import { type ElementRect } from '@zelto/platform/elementRect/types'

/** The side of its target on which a popover is shown. */
export const RelativePosition = { Above: 'above', Below: 'below', Right: 'right', Left: 'left' } as const

export type RelativePositionValue = (typeof RelativePosition)[keyof typeof RelativePosition]

/**
 * Returns the CSS position of a popover that touches its target. `offsets` is the place on the page of the view that
 * contains the popover, if that view has a position of its own.
 */
export const getStylesFromTargetElementRect = (
  { left, top, right, bottom, width, height }: ElementRect,
  position: RelativePositionValue,
  popoverWidth: number,
  popoverHeight = 60,
  offsets = { left: 0, top: 0 },
) => {
  const centredLeft = left + width / 2 - popoverWidth / 2
  const centredTop = bottom - height / 2 - popoverHeight / 2
  const positions = {
    above: [centredLeft, top - popoverHeight],
    below: [centredLeft, top + height],
    left: [left - popoverWidth, centredTop],
    right: [right, centredTop],
  } as const
  const [x, y] = positions[position] ?? positions.above
  const scroll = getPageScroll()
  return { left: `${x - offsets.left + scroll.x}px`, top: `${y - offsets.top + scroll.y}px` }
}
