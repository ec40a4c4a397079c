import { type LinkTile } from '@zelto/components/cards/LinkTile'
import { type ComponentProps } from 'react'

type TileColor = NonNullable<ComponentProps<typeof LinkTile>['backgroundColor']>

/** Names of theme tokens. */
export const SKILL_TILE_COLORS: [background: TileColor, text: TileColor][] = [
  ['linkTileBlueBackground', 'linkTileBlueText'],
  ['linkTileGreenBackground', 'linkTileGreenText'],
  ['linkTilePurpleBackground', 'linkTilePurpleText'],
  ['linkTilePinkBackground', 'linkTilePinkText'],
  ['linkTileOrangeBackground', 'linkTileOrangeText'],
  ['linkTileRedBackground', 'linkTileRedText'],
]

/** Chooses the colours by the length of the title, so that a tile has the same ones wherever it stands. */
export const getColorForTile = (title: string) => SKILL_TILE_COLORS[title.length % SKILL_TILE_COLORS.length]!

/** Windows up to this width have one column of tiles … */
export const MOBILE_SMALL_BREAKPOINT = 320
/** … those up to this width have two, and all others three. */
export const MOBILE_STANDARD_BREAKPOINT = 530

/** A width of 0 means that the window isn't measured yet. Most phones have two columns, so that is the best guess. */
const getColumns = (windowWidth: number) => {
  if (windowWidth > MOBILE_STANDARD_BREAKPOINT) return 3
  return windowWidth > 0 && windowWidth <= MOBILE_SMALL_BREAKPOINT ? 1 : 2
}

// The space that is left between the tiles of a row is the gap.
const WIDTH_PERCENTAGES = { 1: 99, 2: 48, 3: 32 }
const HEIGHTS = { 1: 72, 2: 144, 3: 72 }

export const calculateTileWidthPercentage = (windowWidth = 0) => WIDTH_PERCENTAGES[getColumns(windowWidth)]

export const calculateTileHeightPixels = (windowWidth = 0) => HEIGHTS[getColumns(windowWidth)]

export const calculateJustifyContent = (windowWidth = 0) =>
  getColumns(windowWidth) === 1 ? 'space-around' : 'space-between'
