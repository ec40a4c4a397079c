/*
 * Draws the logo as a ring alone, and large with the wordmark. Both rings get numbers in the ratio
 * 3 to 2.
 */
import { box } from '../box'
import { icon } from '../icon'
import { ring, wordmark } from '../motifs/logo'
import { solid } from '../paints'

export const ZeltoLogo = icon({
  paint: { fill: 'white' },
  shapes: [ring(32, 21.33)],
  properties: box(64, 64),
})

/**
 * The transform scales the wordmark first, then moves it.
 */
export const ZeltoLogoLarge = icon({
  paint: solid,
  shapes: [
    { d: ring(264, 176), transform: 'translate(411 190)' },
    { d: wordmark, transform: 'translate(126 773) scale(9)' },
  ],
  properties: { color: 'blue', width: 128, height: 128, viewBox: '0 0 1350 1350' },
})
