import { openSheet } from './openSheet'

interface Page {
  x: number
  y: number
  width: number
  height: number
  radius: number
  /** The height of the part above the header rule. */
  header?: number
  /** How far the binder rings reach above and below the upper edge. */
  ring: number
  /** Places for the rings, as parts of the width. */
  rings?: number[]
  /** For something that lies over the lower right corner: how much of the two edges is left out there. */
  corner?: [across: number, up: number]
}

/** The parts of a calendar page. They are separate because some drawings give them different lines. */
export const calendarPage = ({ header = 0, ring, rings = [0.25, 0.75], ...page }: Page) => {
  const { x, y, width, height, radius: rx, corner } = page
  const row = (height - header) / 3
  return {
    frame: corner ? openSheet(page) : { x, y, width, height, rx },
    header: `M${x} ${y + header}h${width}`,
    rings: rings.map(part => `M${x + part * width} ${y - ring}v${2 * ring}`).join(''),
    /** The centres of six dots in two rows. */
    days: [1, 2].flatMap(line =>
      [0.25, 0.5, 0.75].map(part => ({ cx: x + part * width, cy: y + header + line * row })),
    ),
  }
}
