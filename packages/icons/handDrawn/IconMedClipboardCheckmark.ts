/*
 * Draws a clipboard with a cross and a badge over its upper right part, all clipped to the frame
 * of the view box.
 */
import { icon } from '../icon'
import { checkBadge } from '../motifs/checkBadge'
import { clipboard } from '../motifs/clipboard'
import { medicalCross } from '../motifs/medicalCross'
import { line } from '../paints'

const board = clipboard({
  x: 3,
  y: 13,
  width: 68,
  height: 101,
  radius: 8,
  clip: { width: 28, height: 14, rx: 4 },
})

/**
 * Path strings become objects first, so that the line paint can be spread into them. The badge
 * keeps its own paint.
 */
export const IconMedClipboardCheckmark = icon({
  surface: { viewBox: '0 0 90 117' },
  shapes: [
    {
      clipPath: 'url(#med-clipboard-frame)',
      shapes: [
        ...[...board, medicalCross(37, 72, 36)].map(shape => ({
          ...(typeof shape === 'string' ? { d: shape } : shape),
          ...line('#37617B', 3.5),
        })),
        ...checkBadge(70, 32, 18),
      ],
    },
  ],
  definitions: [{ id: 'med-clipboard-frame', clip: [{ width: 90, height: 117 }] }],
  properties: { width: 90, height: 117 },
})
