import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { TessorBody, TessorLabel } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CardStyledChevronRight, PointOnLine, StageCircleBasicFill } from '@zelto/icons/handDrawnIcons'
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
  pointBox: { height: 80 },
  // Taller than its box, so that its line goes on to the card below.
  point: { height: 141 },
  texts: { flex: 1 },
  bar: { width: '100%', marginTop: 4 },
})

interface Props {
  /** With the patient's progress in it. */
  stageList?: TreatmentJourneyStage[]
  onPress?: () => void
  /** The list that shows the card has nothing else. */
  noActions?: boolean
}

const Card = ({ stage, onPress, noActions }: Omit<Props, 'stageList'> & { stage: TreatmentJourneyStage }) => {
  const { greenProgress } = useTheme()
  const { percentComplete, completedMilestones, totalMilestones } = getStageProgress(stage)
  const isJourneyComplete = isStageComplete(stage)
  const caption = useMessageText(messages.treatmentJourneyCardHelper)
  const title = useMessageText(stage.title)
  const progress = useMessageText(messages.actionsCompleted, {
    COMPLETED: completedMilestones,
    TOTAL: totalMilestones,
  })
  return (
    <PressTarget onPress={onPress} disabled={!onPress} pressedOpacity={0.6} testID={PRESSABLE_TJCARD_ID}>
      {/* Screen readers don't come to the progress bar: it is a part of the button. */}
      <View
        collapsable={false}
        role="img"
        aria-label={[caption, title, progress].join(', ')}
        style={styles.card}
      >
        {isJourneyComplete ? (
          <StageCircleBasicFill />
        ) : (
          <View style={styles.pointBox} testID={TJCARD_BOX_ID}>
            <View style={styles.point}>
              <PointOnLine />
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

/** The stage that the patient is in, and how far. Once the journey is complete it is the last one. */
export const TJCard = ({ stageList = [], ...card }: Props) => {
  const stage = stageList.find(each => !isStageComplete(each)) ?? stageList.at(-1)
  return stage && <Card {...card} stage={stage} />
}
