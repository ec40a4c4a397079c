import { ProgressiveImage } from '@zelto/components/content/ProgressiveImage'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Heading, TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { Pill } from '@zelto/ui-kit/components/display/Pill'
import { colors } from '@zelto/ui-kit/core/tokens'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type ReactElement, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { type ActionCardProps } from '../actions/ActionCardProps'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { getIconFromUrl } from './getIconFromUrl'
import { isSeriesComplete } from './progress'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

export const TESTID_PRESSABLE = 'testid_pressable'
export const TESTID_TITLE = 'testid_title'
export const TESTID_DESCRIPTION = 'testid_description'
export const TESTID_PIC = 'testid_pic'
export const TESTID_TIME = 'testid_time'
export const TESTID_LABEL = 'testid_label'

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  texts: { alignItems: 'center', gap: 8, paddingTop: 20, paddingHorizontal: 24 },
  centered: { textAlign: 'center' },
  drawing: { alignItems: 'center' },
  pill: { position: 'absolute', left: 16, bottom: 12 },
  list: { paddingTop: 30, paddingHorizontal: 24, paddingBottom: 25 },
  label: { marginBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  marks: { alignItems: 'center', paddingTop: 16 },
  // Up to the mark of the next row.
  line: { flexGrow: 1, width: 1, marginBottom: -16, backgroundColor: colors.gray300 },
  cards: { flex: 1 },
  card: { marginTop: 0, marginBottom: 24 },
})

/** What the host of a journey view does for it. */
export interface JourneyLinks {
  goToLink: (link: string, action: SingleAction) => void
  displayActionDetails: (details: ReactElement, actionId: string) => void
  goToTodayPage: () => void
}

interface Props extends JourneyLinks {
  title: MessageDescriptor
  description?: MessageDescriptor
  timeToComplete?: MessageDescriptor
  listLabel: MessageDescriptor
  /** The address of a stage's picture … */
  iconPicture?: string
  /** … or of a course's. */
  fullPicture?: string
  milestones: TreatmentJourneySeries[]
  /** Without it the milestones are the steps of one course. */
  onCoursePressed?: (course: TreatmentJourneySeries) => void
}

/** What the button of an action does. Without a link it has none. */
const buttonOf = (
  action: SingleAction,
  { goToLink, goToTodayPage }: JourneyLinks,
): Pick<ActionCardProps, 'primaryButtonLabel' | 'onPressPrimaryButton'> => {
  const { ctaLink, endDate, reviewEnabled, reviewText = messages.defaultReviewText } = action
  if (!ctaLink || (endDate && !reviewEnabled)) return {}
  return endDate
    ? { primaryButtonLabel: reviewText, onPressPrimaryButton: () => goToLink(ctaLink, action) }
    : { primaryButtonLabel: messages.viewTodayScreen, onPressPrimaryButton: goToTodayPage }
}

const useCard = ({ title, milestones, onCoursePressed, ...links }: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const steps = onCoursePressed ? undefined : milestones.flatMap(({ actions }) => actions)
  return (action: SingleAction): ActionCardProps => {
    const button = buttonOf(action, links)
    const isReached = !!action.backendId
    const showDetails = () =>
      links.displayActionDetails(
        createActionDetails({
          action: { ...action, ctaLabel: isReached ? action.ctaLabel : undefined },
          series: steps,
          title,
          completedActions: (steps ?? []).filter(({ endDate }) => endDate).map(({ id }) => id),
          analyticsClient,
          onCtaPressed: isReached ? button.onPressPrimaryButton : undefined,
          fromJourney: true,
        }),
        action.id,
      )
    return {
      ...button,
      id: action.id,
      backendId: action.backendId,
      title: action.title,
      description: action.whatDetails,
      timeToComplete: action.timeToComplete,
      isComplete: false,
      disableManualCompletion: true,
      onPress: showDetails,
    }
  }
}

/** Whether it is complete, and the line to the next one. */
const Marks = ({
  milestone: { actions },
  isLast,
}: {
  milestone: TreatmentJourneySeries
  isLast: boolean
}) => {
  const completed = actions.filter(({ endDate }) => endDate).length
  return (
    <View style={styles.marks}>
      <Icon
        name={completed === actions.length ? 'checked' : 'unchecked'}
        accessibilityLabel={useMessageText(messages.actionsCompleted, {
          COMPLETED: completed,
          TOTAL: actions.length,
        })}
        width={16}
        height={16}
      />
      {!isLast && <View style={styles.line} />}
    </View>
  )
}

const Picture = ({ iconPicture, fullPicture }: Pick<Props, 'iconPicture' | 'fullPicture'>) => (
  <>
    {iconPicture && <View style={styles.drawing}>{getIconFromUrl(iconPicture, true)}</View>}
    {fullPicture && (
      <View testID={TESTID_PIC}>
        <ProgressiveImage
          imageProps={{ source: { uri: fullPicture }, resizeMode: 'cover', width: '100%', height: 150 }}
        />
        <View style={styles.pill}>
          <Pill variant="blue" iconName="book-flip-page" text={messages.course} />
        </View>
      </View>
    )}
  </>
)

/** A stage or a course: what it is about, and each milestone of it with the patient's progress. */
export const MilestoneOverview = (props: Props) => {
  const { title, description, timeToComplete, listLabel, iconPicture, fullPicture, onCoursePressed } = props
  const cardOf = useCard(props)
  const descriptionText = useMessageText(description)
  const timeText = useMessageText(timeToComplete)
  const milestones = props.milestones.filter(({ actions }) => actions.length)
  return (
    <View style={styles.column}>
      <Picture iconPicture={iconPicture} fullPicture={fullPicture} />
      <View style={styles.texts}>
        <Heading size={2} style={styles.centered} testID={TESTID_TITLE}>
          {useMessageText(title)}
        </Heading>
        {!!descriptionText && (
          <TessorBody
            size={18}
            weight="light"
            lineHeightMultiplier={1.4}
            style={styles.centered}
            testID={TESTID_DESCRIPTION}
          >
            {descriptionText}
          </TessorBody>
        )}
        {!!timeText && (
          <TessorBody lineHeightMultiplier={1.4} style={styles.centered} testID={TESTID_TIME}>
            {timeText}
          </TessorBody>
        )}
      </View>
      <View style={styles.list}>
        <Heading size={3} style={styles.label} testID={TESTID_LABEL}>
          {useMessageText(listLabel)}
        </Heading>
        {milestones.map((milestone, index) => {
          const { actions } = milestone
          const isComplete = isSeriesComplete(milestone)
          const isReached = !!actions[0]!.backendId
          const content =
            actions.length > 1
              ? {
                  actionCardSeries: actions.map(action => ({
                    ...cardOf(action),
                    isComplete: !!action.endDate,
                  })),
                  seriesTitle: milestone.title,
                  seriesDescription: milestone.description,
                  onSeriesPressed: () => onCoursePressed?.(milestone),
                }
              : { actionCardSingle: cardOf(actions[0]!) }
          return (
            <View key={actions[0]!.id} style={styles.row}>
              <Marks milestone={milestone} isLast={index === milestones.length - 1} />
              <View style={styles.cards}>
                <ActionCard
                  {...content}
                  stageView
                  isCurrentAction={!isComplete && isReached}
                  isFutureAction={!isComplete && !isReached}
                  seriesType={milestone.seriesType}
                  testID={TESTID_PRESSABLE}
                  style={styles.card}
                />
              </View>
            </View>
          )
        })}
      </View>
    </View>
  )
}
