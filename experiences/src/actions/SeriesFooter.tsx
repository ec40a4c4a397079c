/*
 * Renders the strip that closes a series, in two forms that share their padding, top border and
 * text style. One counts the completed actions and gives that count to both a bar and a text,
 * while the other uses just the number of actions. Neither keeps state, so the numbers follow from
 * the actions passed in at each render.
 */
import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { primitives } from '@zelto/tokens/primitives'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ViewStyle, View } from 'react-native'
import { type ActionCardProps } from './ActionCardProps'
import { getMilestoneIcon } from './getMilestoneIcon'

interface Props {
  actions: ActionCardProps[]
  seriesTitle?: MessageDescriptor
}

/**
 * A hook, since it reads the theme, so call it on every render and not behind a condition.
 */
const useFooterStyle = (): ViewStyle => {
  const theme = useTheme()
  return {
    padding: theme.cardPaddingDefault,
    borderTopWidth: theme.cardBorderThickness,
    borderTopColor: theme.cardBorderColor,
  }
}

/**
 * Shrinks so that a long text wraps beside the icon in a row.
 */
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

/** The footer for the series that the patient is taking: a progress bar, and "First week  ·  2 of 5 completed". */
export const ProgressFooter = ({ actions, seriesTitle }: Props) => {
  const { greenProgress } = useTheme()
  // Counts completed actions wherever they stand: with the first, second and fourth of five
  // complete, this is 3.
  const completed = actions.filter(({ isComplete }) => isComplete).length
  // If this text is empty, `filter(Boolean)` below drops it, and the separator with it.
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

/** The footer for a past or future series of the treatment journey: its icon, and "First week · 5 activities". */
export const SummaryFooter = ({ actions, seriesTitle, seriesType }: Props & { seriesType?: string }) => {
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
