import { type LinkTile } from '@zelto/components/cards/LinkTile'
import { type ComponentProps } from 'react'

type TileColor = NonNullable<ComponentProps<typeof LinkTile>['backgroundColor']>

/** Names of theme tokens, for the background and for the text. */
export const SKILL_TILE_COLORS: [background: TileColor, text: TileColor][] = [
  ['linkTileBlueBackground', 'linkTileBlueText'],
  ['linkTileGreenBackground', 'linkTileGreenText'],
  ['linkTilePurpleBackground', 'linkTilePurpleText'],
  ['linkTilePinkBackground', 'linkTilePinkText'],
  ['linkTileOrangeBackground', 'linkTileOrangeText'],
  ['linkTileRedBackground', 'linkTileRedText'],
]

/** A title always has the same colour, wherever its tile stands. */
export const getColorForTile = (title: string) => SKILL_TILE_COLORS[title.length % SKILL_TILE_COLORS.length]!

// Widths of windows. Tiles stand one below the other in the smallest, and in two columns on most phones.
export const MOBILE_SMALL_BREAKPOINT = 320
export const MOBILE_STANDARD_BREAKPOINT = 530

const isSmall = (width: number) => width > 0 && width <= MOBILE_SMALL_BREAKPOINT
const isWide = (width: number) => width > MOBILE_STANDARD_BREAKPOINT

export const calculateTileWidthPercentage = (width = 0) => (isSmall(width) ? 99 : isWide(width) ? 32 : 48)

export const calculateTileHeightPixels = (width = 0) => (isSmall(width) || isWide(width) ? 72 : 144)

export const calculateJustifyContent = (width = 0) => (isSmall(width) ? 'space-around' : 'space-between')
