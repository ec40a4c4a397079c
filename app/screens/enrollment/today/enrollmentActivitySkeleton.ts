import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'

/** The grey shapes that stand in for the section "My Activity" while an applicant's Today is loading. */
export const enrollmentActivitySkeleton: SkeletonBlock = {
  gap: 12,
  paddingTop: 20,
  children: [
    { width: 250, height: 25, maxWidth: '100%' },
    { width: 200, height: 20 },
    { width: 175, height: 15 },
  ],
}
