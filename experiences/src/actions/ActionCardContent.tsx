import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { primitives } from '@zelto/tokens/primitives'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { CtaButton } from './CtaButton'

export const TITLE_TESTID = 'ACTIONCARDCONTENT_TITLE'
export const TIME_DESCRIPTION_TESTID = 'ACTIONCARDCONTENT_TIME_DESCRIPTION'
export const PRIMARY_TESTID = 'ACTIONCARDCONTENT_PRIMARY'
export const SECONDARY_TESTID = 'ACTIONCARDCONTENT_SECONDARY'
export const CALLOUT_TESTID = 'ACTIONCARDCONTENT_CALLOUT'

const { carbonGray700, clorineGreen500 } = primitives.color

/** One action as its card shows it. */
export interface ActionCardProps {
  id: string
  /** What the back end calls it. */
  backendId?: string
  title: MessageDescriptor
  description?: MessageDescriptor
  /** In minutes. */
  timeToComplete?: number
  isComplete: boolean
  primaryButtonLabel?: MessageDescriptor
  calloutText?: MessageDescriptor
  disableManualCompletion?: boolean
  onPress?: () => void
  toggleComplete?: () => void
  onPressPrimaryButton?: () => void
}

interface Props extends ActionCardProps {
  /** Shown in the treatment journey. */
  stageView?: boolean
  isCurrentAction?: boolean
  isFutureAction?: boolean
  /** Its buttons take no presses for now. */
  disabled?: boolean
  testID?: string
}

/** Of a button, before it takes its share of the row. */
const BUTTON_WIDTH = 120

/** "5 min · Read about …" */
const useTimeAndDescription = ({ timeToComplete, description }: ActionCardProps) => {
  const time = useMessageText(timeToComplete ? messages.minutesToComplete : undefined, {
    minutes: timeToComplete,
  })
  return [time, useMessageText(description)].filter(Boolean).join(' · ')
}

/** An action: what it is about, and the buttons that open and complete it. */
export const ActionCardContent = (props: Props) => {
  const { title, isComplete, primaryButtonLabel, calloutText, disableManualCompletion } = props
  const { onPress, toggleComplete, onPressPrimaryButton } = props
  const { stageView = false, isCurrentAction = true, isFutureAction = false, disabled, testID } = props
  const { cardPaddingDefault: padding } = useTheme()
  const { fontScale } = useWindowDimensions()
  // It never shrinks while it is shown, so that nothing moves when a button goes.
  const [minHeight, setMinHeight] = useState(0)
  const details = useTimeAndDescription(props)
  const titleText = useMessageText(title)
  const callout = useMessageText(calloutText)

  const opens =
    primaryButtonLabel &&
    onPressPrimaryButton &&
    !isFutureAction &&
    (!toggleComplete || !isComplete || stageView)
  const completes = toggleComplete && !disableManualCompletion
  // With a large font the second button goes below the first.
  const buttonStyle = {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: BUTTON_WIDTH * fontScale,
    borderRadius: 10,
    padding: 8,
  }
  return (
    <View
      onLayout={({ nativeEvent }) => setMinHeight(height => Math.max(height, nativeEvent.layout.height))}
      style={{ minHeight }}
    >
      {/* The buttons stand beside it: one inside another couldn't be reached by screen readers. */}
      <PressTarget
        onPress={onPress}
        disabled={!onPress}
        pressedOpacity={0.6}
        testID={testID}
        style={{ gap: 4, padding }}
      >
        <TessorBody
          size="large"
          lineHeightMultiplier={1.3}
          color={isComplete ? carbonGray700 : '#000'}
          textDecorationLine={isComplete ? 'line-through' : 'none'}
          testID={TITLE_TESTID}
        >
          {titleText}
        </TessorBody>
        {!!details && (
          <TessorBody
            size="small"
            weight="light"
            lineHeightMultiplier={1.4}
            color={carbonGray700}
            numberOfLines={stageView || fontScale > 1 ? undefined : 1}
            testID={TIME_DESCRIPTION_TESTID}
          >
            {details}
          </TessorBody>
        )}
      </PressTarget>
      {(opens || completes) && (
        <View
          style={{
            flexDirection: 'row',
            flexWrap: 'wrap',
            gap: 8,
            paddingHorizontal: padding,
            paddingBottom: padding,
          }}
        >
          {opens && (
            <CtaButton
              labelMessage={primaryButtonLabel}
              appearance={stageView && !isCurrentAction ? 'outline' : 'solid'}
              onPress={onPressPrimaryButton}
              testID={PRIMARY_TESTID}
              style={buttonStyle}
            />
          )}
          {completes && (
            <Button
              intent="secondary"
              appearance="outline"
              labelMessage={isComplete ? messages.actionCardUndo : messages.actionCardMarkComplete}
              disabled={disabled}
              onPress={toggleComplete}
              testID={SECONDARY_TESTID}
              style={buttonStyle}
            />
          )}
        </View>
      )}
      {!!callout && (
        <TessorBody
          size="small"
          weight="semibold"
          lineHeightMultiplier={1.4}
          color={clorineGreen500}
          testID={CALLOUT_TESTID}
          style={{ paddingHorizontal: padding, paddingBottom: padding }}
        >
          {callout}
        </TessorBody>
      )}
    </View>
  )
}
