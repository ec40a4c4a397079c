import { box } from '@zelto/icons/box'
import { icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'
import { colors } from '../core/tokens'

/** An outline in lines of 1.5, 24 by 24 unless it says otherwise. */
export const outline = (shapes: Shape[], width = 24, height = 24) =>
  icon({
    surface: { viewBox: `0 0 ${width} ${height}` },
    paint: line('currentColor', 1.5),
    shapes,
    properties: { stroke: colors.gray900, width, height },
  })

/** A solid drawing of the brand. */
export const brandMark = (shapes: Shape[], width: number, height: number) =>
  icon({
    surface: box(width, height),
    paint: { fill: 'currentColor', fillRule: 'evenodd' },
    shapes,
    properties: { fill: colors.blue500, width, height },
  })
