import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { OverviewStyledChevronRight } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { getIconFromUrl } from './getIconFromUrl'
import { getStageProgress } from './progress'
import { DONE_COLOR, OPEN_COLOR } from './timelinePath'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** Larger, long words would be too wide for the space beside a circle. */
const MAX_FONT = 1.4

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  mirrored: { flexDirection: 'row-reverse' },
  circle: { transform: [{ rotate: '-3deg' }] },
  picture: { transform: [{ rotate: '3deg' }] },
  texts: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  mirroredText: { textAlign: 'right' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mirroredProgress: { justifyContent: 'flex-end' },
  progressText: { flexShrink: 1 },
})

interface Props {
  stage: TreatmentJourneyStage
  /** Of the circle. */
  radius: number
  /** It stands on the right. */
  isMirrored: boolean
  /** It was just finished, so its circle fills. */
  isFinished: boolean
  onPress: () => void
  onLayout: ViewProps['onLayout']
  onTextLayout: ViewProps['onLayout']
}

/** A stage on the timeline: a circle that shows its progress, beside its title. */
export const TJOverviewRow = ({
  stage,
  radius,
  isMirrored,
  isFinished,
  onPress,
  onLayout,
  onTextLayout,
}: Props) => {
  const { percentComplete, completedMilestones, totalMilestones } = getStageProgress(stage)
  const fillTime = animationDuration(isFinished ? 1000 : 500)
  const title = useMessageText(stage.title)
  const progress = useMessageText(percentComplete ? messages.actionsCompleted : messages.learnMore, {
    COMPLETED: isFinished ? totalMilestones : completedMilestones,
    TOTAL: totalMilestones,
  })
  return (
    <View style={[styles.row, isMirrored && styles.mirrored]} onLayout={onLayout}>
      {/* The texts beside it say as much. */}
      <View aria-hidden>
        <ProgressCircle
          radius={radius}
          percent={isFinished ? 100 : percentComplete}
          color={DONE_COLOR}
          shadowColor={OPEN_COLOR}
          bgColor="white"
          animationTime={percentComplete === 100 ? 0 : fillTime}
          style={styles.circle}
        >
          <View style={styles.picture}>{getIconFromUrl(stage.picture)}</View>
        </ProgressCircle>
      </View>
      <PressTarget
        accessibilityRole="link"
        pressedOpacity={0.6}
        onPress={onPress}
        onLayout={onTextLayout}
        style={styles.texts}
      >
        <TessorBody
          weight="bold"
          color="secondary"
          maxFontSizeMultiplier={MAX_FONT}
          lineHeightMultiplier={1.4}
          style={isMirrored && styles.mirroredText}
        >
          {title}
        </TessorBody>
        <View style={[styles.progress, isMirrored && styles.mirroredProgress]}>
          <TessorBody
            size="small"
            lineHeightMultiplier={1.4}
            maxFontSizeMultiplier={MAX_FONT}
            style={[styles.progressText, isMirrored && styles.mirroredText]}
          >
            {progress}
          </TessorBody>
          <View>
            <OverviewStyledChevronRight />
          </View>
        </View>
      </PressTarget>
    </View>
  )
}
