import { type SkeletonBlock } from '@zelto/components/progress/SkeletonPlaceholder'
import { Colors } from '@zelto/theme/colors'

/** The grey shapes that stand in for the section "My Activity" while an applicant's Today is loading. */
export const enrollmentActivitySkeleton: SkeletonBlock = {
  children: [
    { width: 250, height: 25 },
    {
      gap: 10,
      marginTop: 16,
      paddingTop: 20,
      paddingBottom: 15,
      paddingHorizontal: 10,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: Colors.carbonGray300,
      backgroundColor: Colors.white,
      children: [
        { width: 200, height: 20 },
        { width: 175, height: 15 },
        { width: 85, height: 25 },
      ],
    },
  ],
}
