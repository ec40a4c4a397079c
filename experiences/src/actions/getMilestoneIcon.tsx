import {
  ActivityIcon,
  CourseIcon,
  QuizIcon,
  ReadingIcon,
  TaskIcon,
  TipIcon,
  VideoIcon,
} from '@zelto/icons/handDrawnIcons'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { View } from 'react-native'

const MILESTONE_ICONS: Partial<Record<string, LegacyIcon>> = {
  video: VideoIcon,
  activity: ActivityIcon,
  course: CourseIcon,
  article: ReadingIcon,
  tip: TipIcon,
  quiz: QuizIcon,
}

/** The icon for a kind of content, with space for a text on its right. Unknown kinds have the icon of a task. */
export const getMilestoneIcon = (seriesType?: string) => {
  const Icon = MILESTONE_ICONS[seriesType ?? ''] ?? TaskIcon
  return (
    <View style={{ marginRight: 8 }}>
      <Icon />
    </View>
  )
}
