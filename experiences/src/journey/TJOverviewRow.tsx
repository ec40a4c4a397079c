import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { OverviewStyledChevronRight } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { getStageProgress } from './progress'
import { StageCircle } from './StageCircle'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'
import { FINISHED_CIRCLE_FILL_MS } from './useCongratulation'

/** The texts grow with the phone's font size only up to this factor, or long words wouldn't fit beside the circle. */
const MAX_FONT_SCALE = 1.4
/** How long the circle takes to fill, unless the stage was just finished. */
const FILL_MS = 500

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  mirrored: { flexDirection: 'row-reverse' },
  texts: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  mirroredText: { textAlign: 'right' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mirroredProgress: { justifyContent: 'flex-end' },
  progressText: { flexShrink: 1 },
})

interface Props {
  stage: TreatmentJourneyStage
  /** The radius of the circle, in points. */
  radius: number
  /** Whether the circle is on the right of the texts. */
  isMirrored: boolean
  /**
   * Whether the patient is congratulated on finishing the stage. The row then shows it as complete before `stage` itself says
   * so.
   */
  isJustFinished: boolean
  onPress: () => void
  /** Reports the layout of the whole row … */
  onLayout: ViewProps['onLayout']
  /** … and that of its texts. */
  onTextLayout: ViewProps['onLayout']
}

/** A stage on the timeline of the treatment journey ("TJ"): a circle that shows its progress, and its title. */
export const TJOverviewRow = ({
  stage,
  radius,
  isMirrored,
  isJustFinished,
  onPress,
  onLayout,
  onTextLayout,
}: Props) => {
  const { percentComplete, completedMilestones, totalMilestones } = getStageProgress(stage)
  const fillTime = animationDuration(isJustFinished ? FINISHED_CIRCLE_FILL_MS : FILL_MS)
  const title = useMessageText(stage.title)
  // "2 of 5 completed", which counts the milestones. Before the first one is complete: "Learn More".
  const progress = useMessageText(percentComplete ? messages.actionsCompleted : messages.learnMore, {
    COMPLETED: isJustFinished ? totalMilestones : completedMilestones,
    TOTAL: totalMilestones,
  })
  return (
    <View style={[styles.row, isMirrored && styles.mirrored]} onLayout={onLayout}>
      <StageCircle
        radius={radius}
        picture={stage.picture}
        percent={isJustFinished ? 100 : percentComplete}
        fillTime={percentComplete === 100 ? 0 : fillTime}
      />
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
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          lineHeightMultiplier={1.4}
          style={isMirrored && styles.mirroredText}
        >
          {title}
        </TessorBody>
        <View style={[styles.progress, isMirrored && styles.mirroredProgress]}>
          <TessorBody
            size="small"
            lineHeightMultiplier={1.4}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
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
