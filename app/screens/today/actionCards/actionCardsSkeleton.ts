/*
 * Lays out a title line above two equal cards, as a tree of plain blocks for
 * `SkeletonPlaceholder`.
 */
import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'

/**
 * The last block has fully round ends, because its radius of 22 is half its height.
 */
const card: SkeletonBlock = {
  gap: 10,
  marginTop: 16,
  padding: 20,
  borderRadius: Sizes.CARD_RADIUS,
  borderWidth: 1,
  borderColor: Colors.calciumBlue100,
  backgroundColor: Colors.white,
  children: [
    { width: '80%', height: 20 },
    { width: '60%', height: 16 },
    { width: '100%', height: 44, borderRadius: 22 },
  ],
}

/** The placeholder of the action cards while they or Today are loading. */
export const actionCardsSkeleton: SkeletonBlock = {
  children: [{ width: 250, height: 25 }, card, card],
}
