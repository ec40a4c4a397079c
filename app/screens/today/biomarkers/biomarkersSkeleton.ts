/*
 * Lays out a title line above a row of three equal tiles. With its margin each tile takes 145, so
 * the row needs 435, and `overflow: 'hidden'` cuts off what a narrower screen can't show.
 */
import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'

/**
 * The circle is 86 wide: 32 inside, with 23 of padding and 4 of border on either side.
 */
const tile: SkeletonBlock = {
  width: 125,
  marginLeft: 20,
  padding: 10,
  alignItems: 'center',
  borderRadius: Sizes.CARD_RADIUS,
  borderWidth: 1,
  borderColor: Colors.calciumBlue100,
  backgroundColor: Colors.white,
  children: [
    {
      padding: 23,
      borderRadius: 100,
      borderWidth: 4,
      borderColor: Colors.carbonGray300,
      children: [{ width: 32, height: 32 }],
    },
    { width: 100, height: 18, marginTop: 10 },
    { width: 80, height: 15, marginTop: 3 },
  ],
}

/** The placeholder of the tiles for readings while Today is loading. */
export const biomarkersSkeleton: SkeletonBlock = {
  overflow: 'hidden',
  children: [
    { width: 250, height: 25, marginLeft: 20 },
    { flexDirection: 'row', marginTop: 16, children: [tile, tile, tile] },
  ],
}
