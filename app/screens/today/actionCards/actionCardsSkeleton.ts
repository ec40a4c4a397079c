import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'

const card: SkeletonBlock = {
  gap: 10,
  marginTop: 16,
  padding: 16,
  borderRadius: 10,
  borderWidth: 1,
  borderColor: Colors.carbonGray300,
  backgroundColor: Colors.white,
  children: [
    { width: '80%', height: 20 },
    { width: '60%', height: 16 },
    { width: '100%', height: 36 },
  ],
}

/** The placeholder of the action cards while they or Today are loading. */
export const actionCardsSkeleton: SkeletonBlock = {
  children: [{ width: 250, height: 25 }, card, card],
}
