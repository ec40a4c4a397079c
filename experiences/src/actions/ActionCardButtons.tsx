import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { messages } from '@zelto/translations/messages'
import { useWindowDimensions, View } from 'react-native'
import { type ActionCardContentProps } from './ActionCardProps'
import { CtaButton } from './CtaButton'

export const PRIMARY_TESTID = 'ACTIONCARDCONTENT_PRIMARY'
export const SECONDARY_TESTID = 'ACTIONCARDCONTENT_SECONDARY'

/** The width from which a button grows to its share of the row. If two don't fit, as with a large font, they wrap. */
const MIN_BUTTON_WIDTH = 120

/** The buttons of an action's card: one opens what the action is about, the other says "Done" or "Undo". */
export const ActionCardButtons = ({
  primaryButtonLabel,
  onPressPrimaryButton,
  toggleComplete,
  disableManualCompletion,
  isComplete,
  isCompletionDisabled,
  stageView,
  isCurrentAction = true,
  isFutureAction,
}: ActionCardContentProps) => {
  const { cardPaddingDefault: padding } = useTheme()
  const { fontScale } = useWindowDimensions()

  const buttonStyle = {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: MIN_BUTTON_WIDTH * fontScale,
    borderRadius: 10,
    padding: 8,
  }
  // On Today, a completed action soon disappears. Until then it offers "Undo" at most.
  const isDisappearing = isComplete && !!toggleComplete && !stageView
  const canOpen = !isFutureAction && !isDisappearing
  const primaryButton = canOpen && primaryButtonLabel && onPressPrimaryButton && (
    <CtaButton
      labelMessage={primaryButtonLabel}
      appearance={stageView && !isCurrentAction ? 'outline' : 'solid'}
      onPress={onPressPrimaryButton}
      testID={PRIMARY_TESTID}
      style={buttonStyle}
    />
  )
  const completionButton = toggleComplete && !disableManualCompletion && (
    <Button
      intent="secondary"
      appearance="outline"
      labelMessage={isComplete ? messages.actionCardUndo : messages.actionCardMarkComplete}
      disabled={isCompletionDisabled}
      onPress={toggleComplete}
      testID={SECONDARY_TESTID}
      style={buttonStyle}
    />
  )
  if (!primaryButton && !completionButton) return null
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: 8,
        paddingHorizontal: padding,
        paddingBottom: padding,
      }}
    >
      {primaryButton}
      {completionButton}
    </View>
  )
}
