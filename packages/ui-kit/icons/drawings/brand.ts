/*
 * Builds the two solid drawings of the brand once, while the module loads, each in a view box of
 * its default size.
 */
import { ring, wordmark } from '@zelto/icons/motifs/logo'
import { brandMark } from '../drawing'

export const ZeltoLogomarkOptical = brandMark(ring(12, 7.5), { width: 24, height: 24 })
export const ZeltoWordmark = brandMark(
  { transform: 'translate(-2.25 -1.45) scale(.559)', shapes: [wordmark] },
  { width: 64, height: 24 },
)

/** The icons of the brand, by their names. */
export const brand = {
  'logomark-optical': ZeltoLogomarkOptical,
  wordmark: ZeltoWordmark,
}
