import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { ScrollView, View } from 'react-native'
import { CtaButton } from './CtaButton'
import { getMilestoneIcon } from './getMilestoneIcon'
import { IconRow } from './IconRow'
import { type ActionSeriesDetails, SeriesProgress } from './SeriesProgress'
import { type SingleAction } from './SingleAction'

interface Props {
  action: SingleAction
  /** The progress of the series that the action belongs to, if it does. */
  actionSeriesDetails?: ActionSeriesDetails
  /** Crosses out the title, and offers "Undo" in place of "Done". */
  isComplete: boolean
  /** Marks the action as complete, or as open again. Without it, the button for that is missing. */
  toggleComplete?: () => void
  /** Opens what the action is about. Without it, the button for that is missing. */
  goToLink?: (link: string, action: SingleAction) => void
}

/** How long an action takes, such as "3 minute read", by its type. Other types have a general text. */
const TIME_MESSAGES: Partial<Record<string, MessageDescriptor>> = {
  video: messages.videoTimeToComplete,
  article: messages.articleTimeToComplete,
}

/** All that there is to read about an action, above the buttons that open and complete it. */
export const ActionDetails = ({
  action,
  actionSeriesDetails,
  isComplete,
  toggleComplete,
  goToLink,
}: Props) => {
  const theme = useTheme()
  const { title, actionType, timeToComplete, whatDetails, whenDetails, ctaLabel, ctaLink } = action
  const openButton = ctaLabel && ctaLink && goToLink && (
    <CtaButton labelMessage={ctaLabel} onPress={() => goToLink(ctaLink, action)} />
  )
  const completionButton = toggleComplete && !action.disableManualCompletion && (
    <Button
      appearance="outline"
      intent={isComplete ? 'none' : 'secondary'}
      labelMessage={isComplete ? messages.actionCardUndo : messages.actionCardMarkComplete}
      onPress={toggleComplete}
    />
  )
  return (
    <View style={{ flexGrow: 1, flexShrink: 1, backgroundColor: theme.defaultBackground }}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: theme.standardSpacingMedium, padding: theme.standardSpacingMedium }}
      >
        <Heading3
          message={title}
          style={{
            textAlign: 'center',
            ...(isComplete && { color: theme.textColorDisabled, textDecorationLine: 'line-through' }),
          }}
        />
        {!!timeToComplete && (
          <IconRow icon={getMilestoneIcon(actionType)}>
            <BodySmall
              message={{
                ...(TIME_MESSAGES[actionType ?? ''] ?? messages.genericTimeToComplete),
                values: { time: timeToComplete },
              }}
            />
          </IconRow>
        )}
        {actionSeriesDetails && actionSeriesDetails.totalActions !== 1 && (
          <SeriesProgress {...actionSeriesDetails} />
        )}
        {whatDetails && <BodySmall message={whatDetails} />}
        {whenDetails && (
          <View style={{ gap: theme.standardSpacingIcons }}>
            <Heading4 message={messages.actionDetailsWhenHeader} />
            <BodySmall message={whenDetails} />
          </View>
        )}
      </ScrollView>
      {(openButton || completionButton) && (
        <View
          style={{
            gap: theme.standardSpacingSmall,
            padding: theme.standardSpacingMedium,
            borderTopWidth: theme.dividerDefaultThickness,
            borderTopColor: theme.dividerColor,
          }}
        >
          {openButton}
          {completionButton}
        </View>
      )}
    </View>
  )
}
