import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useWindowDimensions, View } from 'react-native'
import { type ActionCardContentProps } from './ActionCardProps'
import { CtaButton } from './CtaButton'

export const PRIMARY_TESTID = 'ACTIONCARDCONTENT_PRIMARY'
export const SECONDARY_TESTID = 'ACTIONCARDCONTENT_SECONDARY'

/** The looks of the buttons on Today, from the most to the least striking. */
const FILLED = { intent: 'secondary' } as const
const PALE = { intent: 'pale' } as const
const LABEL = { intent: 'pale', appearance: 'minimal' } as const

/** The width from which a button grows to its share of the row. If two don't fit, as with a large font, they wrap. */
const MIN_BUTTON_WIDTH = 120

/** The buttons of an action's card: one opens what the action is about, the other says "Done" or "Undo". */
export const ActionCardButtons = ({
  primaryButtonLabel,
  onPressPrimaryButton,
  toggleComplete,
  disableManualCompletion,
  isComplete,
  isBusy,
  isFirst = true,
  place,
}: ActionCardContentProps) => {
  const { cardPaddingDefault: padding } = useTheme()
  const { fontScale } = useWindowDimensions()
  // After "Done" the same button says "Undo", and the second press of a double press would take back what the first has done.
  const toggleOnce = useSinglePress(() => toggleComplete?.())

  const buttonStyle = {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: MIN_BUTTON_WIDTH * fontScale,
    minHeight: Sizes.BTN_MIN_HEIGHT,
  }
  const [mainLook, otherLook] = isFirst ? [FILLED, PALE] : [PALE, LABEL]
  // On Today, the card of an action soon closes after a press on "Done". Until then it offers "Undo" at most.
  const isClosing = place === 'today' && isComplete && !!toggleComplete
  const canOpen = place !== 'future' && !isClosing
  const primaryButton = canOpen && primaryButtonLabel && onPressPrimaryButton && (
    <CtaButton
      {...mainLook}
      appearance={place === 'past' ? 'outline' : 'solid'}
      width="narrow"
      labelMessage={primaryButtonLabel}
      onPress={onPressPrimaryButton}
      testID={PRIMARY_TESTID}
      style={buttonStyle}
    />
  )
  const completionLook = primaryButton ? otherLook : mainLook
  const completionButton = toggleComplete && !disableManualCompletion && (
    <Button
      {...(isComplete ? PALE : completionLook)}
      width="narrow"
      labelMessage={isComplete ? messages.actionCardUndo : messages.actionCardMarkComplete}
      disabled={isBusy}
      onPress={toggleOnce}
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
