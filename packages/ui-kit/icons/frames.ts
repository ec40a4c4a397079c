import { type Shape } from '@zelto/icons/icon'
import { speechBubble } from '@zelto/icons/motifs/speechBubble'
import { dot } from '@zelto/icons/paints'

// The outer shapes that many icons share, such as a laptop. Each icon puts a smaller drawing of its own into the free
// area, by `placed`. The comments tell the centre of that area, and its width and height.

export const circle = { cx: 12, cy: 12, r: 9 }
/** 12, 12; 11 by 11. */
export const square = { x: 3.5, y: 3.5, width: 17, height: 17, rx: 4 }
/** 12, 11.5; 9 by 9. */
export const shield = 'M12 2.75l7.5 2.75v5.75c0 4.75-3 8.25-7.5 10-4.5-1.75-7.5-5.25-7.5-10V5.5z'
/** 12, 10; 13 by 9. */
export const laptop: Shape[] = [{ x: 3.5, y: 3.5, width: 17, height: 13, rx: 2.5 }, 'M2.5 20h19']
/** 12, 9.75; 14 by 9. */
export const monitor: Shape[] = [
  { x: 2.75, y: 3.25, width: 18.5, height: 13, rx: 2.5 },
  'M12 16.25v4.25M8 20.5h8',
]
/** 12, 14.25; 14 by 7.5. */
export const browser: Shape[] = [
  { x: 3, y: 3.5, width: 18, height: 17, rx: 2.5 },
  'M3 8.25h18',
  dot(5.75, 5.9),
  dot(8.25, 5.9),
]
/** 12, 10; 7 by 10. */
export const smartphone: Shape[] = [{ x: 6, y: 2.75, width: 12, height: 18.5, rx: 2.5 }, 'M11 18.25h2']
/** 12, 10.25; 10 by 10. */
export const tablet: Shape[] = [{ x: 4, y: 2.75, width: 16, height: 18.5, rx: 2.5 }, 'M11 18.25h2']
/** 12, 10; 13 by 9. */
export const bubble: Shape = speechBubble(3, 3.5, 18, 13, 2.5)
/** 12, 8; 10 by 6. */
export const trophy: Shape[] = [
  'M5.5 3.25h13V8.5a6.5 6 0 0 1-13 0z',
  'M5.5 5h-3v1.25a3.5 3.5 0 0 0 3.1 3.5M18.5 5h3v1.25a3.5 3.5 0 0 1-3.1 3.5',
  'M12 14.5v3.25M8 20.75h8M9.5 20.75a2.5 3 0 0 1 5 0',
]
