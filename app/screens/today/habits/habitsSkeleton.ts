/*
 * Plain data for a white, bordered card: one wide bar on top, then the same row twice.
 */
import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'

/**
 * The long bar may shrink, because 30 + 12 + 300 = 342 can be wider than the card on a narrow
 * phone.
 */
const row: SkeletonBlock = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingVertical: 12,
  children: [
    { width: 30, height: 30 },
    { width: 300, height: 20, flexShrink: 1 },
  ],
}

/** The placeholder of the habits while Today is loading. */
export const habitsSkeleton: SkeletonBlock = {
  marginHorizontal: Sizes.GUTTER_SIZE_LARGE,
  padding: 20,
  borderRadius: Sizes.CARD_RADIUS,
  borderWidth: 1,
  borderColor: Colors.calciumBlue100,
  backgroundColor: Colors.white,
  children: [{ width: 250, height: 25, maxWidth: '100%' }, row, row],
}
