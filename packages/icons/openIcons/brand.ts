/*
 * Defines the wordmark and two ring marks, all filled in one blue.
 */
import { box } from '../box'
import { openIcon } from '../icon'
import { ring, wordmark } from '../motifs/logo'

export const ZeltoWordmark = openIcon({
  surface: { ...box(122, 48), fill: '#23AFFF' },
  shapes: [wordmark],
})

export const ZeltoLogomark = openIcon({
  surface: { ...box(48, 48), fill: '#23AFFF' },
  shapes: [ring(24, 16)],
})

/**
 * The band is 12 - 7.5 = 4.5 wide. Halving the 48 by 48 mark would give only 4, so this ring is
 * slightly heavier in proportion.
 */
export const ZeltoLogomarkOptical = openIcon({
  surface: { ...box(24, 24), fill: '#23AFFF' },
  shapes: [ring(12, 7.5)],
})
