import { icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'
import { colors } from '../core/tokens'

const lines = (shapes: Shape[], properties?: { secondColor: string }) =>
  icon({
    surface: { viewBox: '0 0 24 24' },
    paint: line('currentColor', 1.5),
    shapes,
    properties: { stroke: colors.gray900, width: 24, height: 24, ...properties },
  })

/** An outline in lines of 1.5. */
export const outline = (...shapes: Shape[]) => lines(shapes)

/** An outline of closed shapes, which callers can fill. */
export const fillableOutline = (...shapes: Shape[]) => lines(shapes, { secondColor: 'none' })

/** A solid drawing of the brand. */
export const brandMark = (shape: Shape, width: number, height: number) =>
  icon({
    surface: { viewBox: `0 0 ${width} ${height}` },
    paint: { fill: 'currentColor', fillRule: 'evenodd' },
    shapes: [shape],
    properties: { fill: colors.blue500, width, height },
  })
