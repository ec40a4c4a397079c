import { type SharedValues } from '@zelto/components/context/clients'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { primitives } from '@zelto/tokens/primitives'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ActionCardContent, type ActionCardProps } from './ActionCardContent'
import { logActionCardViewed } from './actionEvents'
import { getMilestoneIcon } from './getMilestoneIcon'
import { StepSlider } from './StepSlider'
import { TodayCard } from './TodayCard'

const VIEWED_AFTER_MS = 10_000

interface SeriesProps {
  seriesTitle?: MessageDescriptor
  seriesDescription?: MessageDescriptor
  /** The kind of content, which decides the icon. */
  seriesType?: string
  /** The index of the step in view: as a rule the first that isn't complete. When it changes, the card slides there. */
  currentStep?: number
  /** Replaces the shared values of the surrounding context. */
  context?: Partial<SharedValues>
  /** Shown in the treatment journey. */
  stageView?: boolean
  isCurrentAction?: boolean
  isFutureAction?: boolean
  onSeriesPressed?: () => void
  /** The buttons that complete something take no presses for now. */
  disabled?: boolean
  testID?: string
}

interface Props extends SeriesProps {
  /** Either one action … */
  actionCardSingle?: ActionCardProps
  /** … or those of a series, in order. */
  actionCardSeries?: ActionCardProps[]
  style?: StyleProp<ViewStyle>
}

interface CourseProps extends SeriesProps {
  actions: ActionCardProps[]
}

const useFooterStyle = (): ViewStyle => {
  const theme = useTheme()
  return {
    padding: theme.cardPaddingDefault,
    borderTopWidth: theme.cardBorderThickness,
    borderTopColor: theme.cardBorderColor,
  }
}

const FooterText = ({ children }: { children: string }) => (
  <TessorBody
    size="small"
    weight="light"
    lineHeightMultiplier={1.4}
    color={primitives.color.carbonGray700}
    style={{ flexShrink: 1 }}
  >
    {children}
  </TessorBody>
)

const ProgressFooter = ({ actions, seriesTitle }: CourseProps) => {
  const { greenProgress } = useTheme()
  const completed = actions.filter(({ isComplete }) => isComplete).length
  const title = useMessageText(seriesTitle)
  const progress = useMessageText(messages.actionCardProgressActionsCompleted, {
    completed,
    total: actions.length,
  })
  return (
    <View style={[useFooterStyle(), { gap: 8 }]}>
      <ProgressBar
        current={completed}
        total={actions.length}
        colorInProgress={greenProgress}
        style={{ width: '100%' }}
      />
      <FooterText>{[title, progress].filter(Boolean).join('  ·  ')}</FooterText>
    </View>
  )
}

const CourseFooter = ({ actions, seriesTitle, seriesType }: CourseProps) => {
  const title = useMessageText(seriesTitle)
  return (
    <View style={[useFooterStyle(), { flexDirection: 'row', alignItems: 'center' }]}>
      {seriesType && getMilestoneIcon(seriesType)}
      <FooterText>
        {useMessageText(messages.courseFooter, { TITLE: title, NUM_ACTIVITIES: actions.length })}
      </FooterText>
    </View>
  )
}

/** The first step that isn't complete, or else the last one. */
const firstOpenStep = (actions: ActionCardProps[]) => {
  const index = actions.findIndex(({ isComplete }) => !isComplete)
  return index < 0 ? actions.length - 1 : index
}

const SeriesSteps = ({ actions, currentStep, context, disabled }: CourseProps) => {
  const shared = useContext(ZeltoContextComponents)
  const current = currentStep ?? firstOpenStep(actions)
  const logged = useRef(new Set<string>())
  const logView = (action: ActionCardProps) => {
    if (logged.current.has(action.id)) return
    logged.current.add(action.id)
    logActionCardViewed((context ?? shared).analyticsClient, action)
  }
  // Counts even if it is completed before its time has passed.
  const [firstAction] = useState(actions[current]!)
  const logFirstView = useEffectEvent(() => logView(firstAction))
  useEffect(() => {
    const timer = setTimeout(logFirstView, VIEWED_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <StepSlider
      actions={actions}
      current={current}
      onArrived={() => logView(actions[current]!)}
      disabled={disabled}
    />
  )
}

/** A course in the treatment journey: all of it in one. */
const Course = ({ actions, seriesTitle, seriesDescription, onSeriesPressed, ...stage }: CourseProps) => (
  <ActionCardContent
    id={actions[0]!.id}
    title={seriesTitle ?? actions[0]!.title}
    description={seriesDescription}
    isComplete={false}
    primaryButtonLabel={messages.seeCourseDetails}
    onPress={onSeriesPressed}
    onPressPrimaryButton={onSeriesPressed}
    stageView
    isCurrentAction={stage.isCurrentAction}
    isFutureAction={stage.isFutureAction}
    testID={stage.testID}
  />
)

/** The card of one action or of a series. */
export const ActionCard = ({ actionCardSingle, actionCardSeries, style, ...series }: Props) => {
  const actions = actionCardSeries ?? []
  const single = actionCardSingle ?? (actions.length === 1 ? actions[0] : undefined)
  if (single)
    return (
      <TodayCard style={style}>
        <ActionCardContent
          {...single}
          stageView={series.stageView}
          isCurrentAction={series.isCurrentAction}
          isFutureAction={series.isFutureAction}
          disabled={series.disabled}
          testID={series.testID}
        />
      </TodayCard>
    )
  if (!actions.length) return null
  const Steps = series.stageView ? Course : SeriesSteps
  const Footer = (series.isCurrentAction ?? true) ? ProgressFooter : CourseFooter
  return (
    <TodayCard style={style}>
      <Steps {...series} actions={actions} />
      <Footer {...series} actions={actions} />
    </TodayCard>
  )
}
