import { openSheet } from './openSheet'

interface Clipboard {
  x: number
  /** The upper edge of the board, which runs through the middle of the clip. */
  y: number
  width: number
  height: number
  radius: number
  clip: { width: number; height: number; rx: number }
  /** For something that lies over the lower right corner: how much of the two edges is left out there. */
  corner?: [across: number, up: number]
}

/** A board and its clip. */
export const clipboard = ({ clip, ...board }: Clipboard) => [
  openSheet({ ...board, gap: clip.width }),
  { ...clip, x: board.x + (board.width - clip.width) / 2, y: board.y - clip.height / 2 },
]
