import { type SharedValues } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type StyleProp, type ViewStyle } from 'react-native'
import { ActionCardContent } from './ActionCardContent'
import { type ActionCardProps, type CardPlace } from './ActionCardProps'
import { ProgressFooter, SummaryFooter } from './SeriesFooter'
import { SeriesSteps } from './SeriesSteps'
import { TodayCard } from './TodayCard'

/**
 * Where the card stands. On Today, all of them are left out. In the treatment journey, `stageView` is set, together with one of
 * these: `isCurrentAction: true`, or `isCurrentAction: false` for a completed action, or that and `isFutureAction: true`.
 */
interface PlaceFlags {
  /** Shows a series as a whole, not step by step. */
  stageView?: boolean
  /** Whether the patient is at this action or series now, as by default. */
  isCurrentAction?: boolean
  /** Whether the patient hasn't come to this action or series yet. */
  isFutureAction?: boolean
}

interface Props extends PlaceFlags {
  /** The action, if the card shows only one … */
  actionCardSingle?: ActionCardProps
  /** … or the actions of a series, in their order. If there is only one, the card shows it as a single action. */
  actionCardSeries?: ActionCardProps[]
  seriesTitle?: MessageDescriptor
  /** On Today: the index of the step that a series shows. By default the first one that isn't complete. */
  currentStep?: number
  /** In the journey: what the series is about. */
  seriesDescription?: MessageDescriptor
  /** In the journey: the kind of the series, such as "video", which decides the icon. */
  seriesType?: string
  /** In the journey: opens the series. */
  onSeriesPressed?: () => void
  /** Greys out "Done" and "Undo", while the list of actions is being loaded or a completion is being sent. */
  isBusy?: boolean
  /** On Today: whether this is the first card with something left to do, as by default. Only that one has a filled button. */
  isFirst?: boolean
  /** Replaces the shared clients of the surrounding context. */
  context?: Partial<SharedValues>
  style?: StyleProp<ViewStyle>
  testID?: string
}

const getPlace = ({ stageView, isCurrentAction, isFutureAction }: PlaceFlags): CardPlace => {
  if (isFutureAction) return 'future'
  if (!stageView) return 'today'
  return isCurrentAction ? 'current' : 'past'
}

/** The card of an action or of a series of actions, on Today and in the treatment journey. */
export const ActionCard = ({
  actionCardSingle,
  actionCardSeries: actions = [],
  seriesTitle,
  currentStep,
  seriesDescription,
  seriesType,
  onSeriesPressed,
  isBusy,
  isFirst,
  context,
  style,
  testID,
  stageView,
  isCurrentAction = true,
  isFutureAction,
}: Props) => {
  const place = getPlace({ stageView, isCurrentAction, isFutureAction })

  const singleAction = actionCardSingle ?? (actions.length === 1 ? actions[0] : undefined)
  if (singleAction)
    return (
      <TodayCard style={style}>
        <ActionCardContent {...singleAction} place={place} {...{ isBusy, isFirst }} testID={testID} />
      </TodayCard>
    )

  const [firstAction] = actions
  if (!firstAction) return null
  return (
    <TodayCard style={style}>
      {stageView ? (
        <ActionCardContent
          id={firstAction.id}
          title={seriesTitle ?? firstAction.title}
          description={seriesDescription}
          isComplete={false}
          primaryButtonLabel={messages.seeCourseDetails}
          onPress={onSeriesPressed}
          onPressPrimaryButton={onSeriesPressed}
          place={place}
          testID={testID}
        />
      ) : (
        <SeriesSteps actions={actions} currentStep={currentStep} context={context} {...{ isBusy, isFirst }} />
      )}
      {isCurrentAction ? (
        <ProgressFooter actions={actions} seriesTitle={seriesTitle} />
      ) : (
        <SummaryFooter actions={actions} seriesTitle={seriesTitle} seriesType={seriesType} />
      )}
    </TodayCard>
  )
}
