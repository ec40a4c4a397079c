import { type SharedValues } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type StyleProp, type ViewStyle } from 'react-native'
import { ActionCardContent } from './ActionCardContent'
import { type ActionCardProps } from './ActionCardProps'
import { ProgressFooter, SummaryFooter } from './SeriesFooter'
import { SeriesSteps } from './SeriesSteps'
import { TodayCard } from './TodayCard'

interface Props {
  /** The action, if the card shows only one … */
  actionCardSingle?: ActionCardProps
  /** … or the actions of a series, in their order. If there is only one, the card shows it as a single action. */
  actionCardSeries?: ActionCardProps[]
  seriesTitle?: MessageDescriptor
  seriesDescription?: MessageDescriptor
  /** The kind of content, such as "video", which decides the icon. */
  seriesType?: string
  /** The index of the step that a series shows. By default the first one that isn't complete. */
  currentStep?: number
  /** Disables the buttons that complete an action, while another completion is being sent. */
  isCompletionDisabled?: boolean
  /**
   * Whether the card is part of the treatment journey. A series is then shown as a whole, not step by step. One of the next
   * two flags says where the patient is, and if both are false, the action or series is complete.
   */
  stageView?: boolean
  /** In the journey: whether the patient is at this action or series now. Leave it out on Today, where all are current. */
  isCurrentAction?: boolean
  /** In the journey: whether the patient hasn't come to this action or series yet. */
  isFutureAction?: boolean
  /** In the journey: opens the series. */
  onSeriesPressed?: () => void
  /** Replaces the shared clients of the surrounding context. */
  context?: Partial<SharedValues>
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The card of an action or of a series of actions, on Today and in the treatment journey. */
export const ActionCard = ({
  actionCardSingle,
  actionCardSeries: actions = [],
  seriesTitle,
  seriesDescription,
  seriesType,
  currentStep,
  isCompletionDisabled,
  stageView,
  isCurrentAction = true,
  isFutureAction,
  onSeriesPressed,
  context,
  style,
  testID,
}: Props) => {
  const journeyProps = { stageView, isCurrentAction, isFutureAction }

  const singleAction = actionCardSingle ?? (actions.length === 1 ? actions[0] : undefined)
  if (singleAction)
    return (
      <TodayCard style={style}>
        <ActionCardContent
          {...singleAction}
          {...journeyProps}
          isCompletionDisabled={isCompletionDisabled}
          testID={testID}
        />
      </TodayCard>
    )

  const [firstAction] = actions
  if (!firstAction) return null
  return (
    <TodayCard style={style}>
      {stageView ? (
        <ActionCardContent
          {...journeyProps}
          id={firstAction.id}
          title={seriesTitle ?? firstAction.title}
          description={seriesDescription}
          isComplete={false}
          primaryButtonLabel={messages.seeCourseDetails}
          onPress={onSeriesPressed}
          onPressPrimaryButton={onSeriesPressed}
          testID={testID}
        />
      ) : (
        <SeriesSteps
          actions={actions}
          currentStep={currentStep}
          context={context}
          isCompletionDisabled={isCompletionDisabled}
        />
      )}
      {isCurrentAction ? (
        <ProgressFooter actions={actions} seriesTitle={seriesTitle} />
      ) : (
        <SummaryFooter actions={actions} seriesTitle={seriesTitle} seriesType={seriesType} />
      )}
    </TodayCard>
  )
}
