import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { TessorBody, TessorLabel } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import {
  CardStyledChevronRight,
  PointOnLine as CurrentStageIcon,
  StageCircleBasicFill as JourneyCompleteIcon,
} from '@zelto/icons/handDrawnIcons'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { getStageProgress, isStageComplete } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

export const PRESSABLE_TJCARD_ID = 'pressableTJCard'
export const PROGRESS_BAR_TJCARD_ID = 'progressTJCard'
export const TJCARD_BOX_ID = 'boxTJCard'

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 600,
  },
  currentStageBox: { height: 80 },
  // The icon is a point on a line. It is taller than its box, so that the line leads on to the card below.
  currentStageIcon: { height: 141 },
  texts: { flex: 1 },
  bar: { width: '100%', marginTop: 4 },
})

interface CardProps {
  stage: TreatmentJourneyStage
  isJourneyComplete: boolean
  onPress?: () => void
  /** Whether there are no action cards below this one. The card then has less space below its title. */
  noActions?: boolean
}

const Card = ({ stage, isJourneyComplete, onPress, noActions }: CardProps) => {
  const { greenProgress } = useTheme()
  const { percentComplete, completedMilestones, totalMilestones } = getStageProgress(stage)
  const caption = useMessageText(messages.treatmentJourneyCardHelper)
  const title = useMessageText(stage.title)
  const progress = useMessageText(messages.actionsCompleted, {
    COMPLETED: completedMilestones,
    TOTAL: totalMilestones,
  })
  return (
    <PressTarget onPress={onPress} disabled={!onPress} pressedOpacity={0.6} testID={PRESSABLE_TJCARD_ID}>
      {/* Screen readers treat the button as a whole and skip the progress bar in it, so the label says the progress, too. */}
      <View
        collapsable={false}
        role="img"
        aria-label={[caption, title, progress].join(', ')}
        style={styles.card}
      >
        {isJourneyComplete ? (
          <JourneyCompleteIcon />
        ) : (
          <View style={styles.currentStageBox} testID={TJCARD_BOX_ID}>
            <View style={styles.currentStageIcon}>
              <CurrentStageIcon />
            </View>
          </View>
        )}
        <View style={styles.texts}>
          <TessorLabel size="small" lineHeightMultiplier={1.4} color={primitives.color.carbonGray700}>
            {caption}
          </TessorLabel>
          <TessorBody weight="bold" lineHeightMultiplier={1.4} style={{ marginBottom: noActions ? 0 : 10 }}>
            {title}
          </TessorBody>
          {!isJourneyComplete && (
            <ProgressBar
              current={percentComplete}
              total={100}
              colorInProgress={greenProgress}
              style={styles.bar}
              testID={PROGRESS_BAR_TJCARD_ID}
            />
          )}
        </View>
        <CardStyledChevronRight />
      </View>
    </PressTarget>
  )
}

interface Props extends Pick<CardProps, 'onPress' | 'noActions'> {
  /** `markJourneyProgress` has marked the patient's progress in them. Without stages there is no card. */
  stageList?: TreatmentJourneyStage[]
}

/**
 * The card of the treatment journey ("TJ"), which leads to its overview. It shows the current stage, or the last one once all
 * are complete.
 */
export const TJCard = ({ stageList = [], onPress, noActions }: Props) => {
  const currentStage = stageList.find(stage => !isStageComplete(stage))
  const stage = currentStage ?? stageList.at(-1)
  return (
    stage && <Card stage={stage} isJourneyComplete={!currentStage} onPress={onPress} noActions={noActions} />
  )
}
