import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { TessorBody, TessorLabel } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import {
  CardStyledChevronRight,
  PointOnLine as CurrentStageIcon,
  StageCircleBasicFill as JourneyCompleteIcon,
} from '@zelto/icons/handDrawnIcons'
import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { getStageProgress, isStageComplete } from './progress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

export const PRESSABLE_TJCARD_ID = 'pressableTJCard'
export const PROGRESS_BAR_TJCARD_ID = 'progressTJCard'
export const TJCARD_BOX_ID = 'boxTJCard'

const { white, hydrogenGreen300, oxygenBlue700, oxygenBlue900 } = primitives.color

/** The title's largest size, however large the phone's letters are: long words of a larger one wouldn't fit between the icons. */
const MAX_TITLE_SIZE = 28.8
/** The caption stays smaller than the title. */
const MAX_CAPTION_SCALE = 2

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 600,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: Sizes.CARD_RADIUS,
    backgroundColor: oxygenBlue700,
    boxShadow: Shadows.button(oxygenBlue700),
    // Cuts off the line of the icon.
    overflow: 'hidden',
  },
  // In a low window, the first button of the page would be out of view otherwise.
  lowCard: { paddingVertical: 6 },
  currentStageBox: { height: 80 },
  // The icon is a point on a line. It is taller than its box, so that the line leads on to the card's edge.
  currentStageIcon: { height: 141 },
  texts: { flex: 1 },
  title: { marginBottom: 10 },
  lowTitle: { marginBottom: 4 },
  bar: { width: '100%', height: 12, marginTop: 4, backgroundColor: oxygenBlue900 },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: white,
  },
})

interface CardProps {
  stage: TreatmentJourneyStage
  isJourneyComplete: boolean
  onPress?: () => void
}

const Card = ({ stage, isJourneyComplete, onPress }: CardProps) => {
  const { percentComplete, completedMilestones, totalMilestones } = getStageProgress(stage)
  const caption = useMessageText(messages.treatmentJourneyCardHelper)
  const title = useMessageText(stage.title)
  const isLow = useIsLowWindow()
  const titleSize = isLow ? 16 : 24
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
        style={[styles.card, isLow && styles.lowCard]}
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
          <TessorLabel
            size="small"
            lineHeightMultiplier={1.3}
            color={white}
            maxFontSizeMultiplier={MAX_CAPTION_SCALE}
          >
            {caption}
          </TessorLabel>
          <TessorBody
            size={titleSize}
            weight="bold"
            lineHeightMultiplier={1.25}
            color={white}
            maxFontSizeMultiplier={MAX_TITLE_SIZE / titleSize}
            style={[styles.title, isLow && styles.lowTitle]}
          >
            {title}
          </TessorBody>
          {!isJourneyComplete && (
            <ProgressBar
              current={percentComplete}
              total={100}
              colorInProgress={hydrogenGreen300}
              style={styles.bar}
              testID={PROGRESS_BAR_TJCARD_ID}
            />
          )}
        </View>
        <View style={styles.arrow}>
          <CardStyledChevronRight />
        </View>
      </View>
    </PressTarget>
  )
}

interface Props extends Pick<CardProps, 'onPress'> {
  /** `markJourneyProgress` has marked the patient's progress in them. Without stages there is no card. */
  stageList?: TreatmentJourneyStage[]
}

/**
 * The card of the treatment journey ("TJ"), which leads to its overview. It shows the current stage, or the last one once all
 * are complete.
 */
export const TJCard = ({ stageList = [], onPress }: Props) => {
  const currentStage = stageList.find(stage => !isStageComplete(stage))
  const stage = currentStage ?? stageList.at(-1)
  return stage && <Card stage={stage} isJourneyComplete={!currentStage} onPress={onPress} />
}
