/*
 * Draws a cross from two diagonals whose ends stay one unit inside the view box.
 */
import { color } from '@zelto/tokens/color'
import { icon } from '../icon'
import { currentLine } from '../paints'

export const CloseIcon = icon({
  surface: { viewBox: '0 0 24 24' },
  paint: currentLine,
  shapes: ['M1 1l22 22M23 1 1 23'],
  properties: { stroke: color.carbonGray700, width: 24, height: 24 },
})
