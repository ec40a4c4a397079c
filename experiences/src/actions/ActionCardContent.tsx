import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { ActionCardButtons } from './ActionCardButtons'
import { type ActionCardContentProps } from './ActionCardProps'

export const TITLE_TESTID = 'ACTIONCARDCONTENT_TITLE'
export const TIME_DESCRIPTION_TESTID = 'ACTIONCARDCONTENT_TIME_DESCRIPTION'
export const CALLOUT_TESTID = 'ACTIONCARDCONTENT_CALLOUT'

const { carbonGray700, clorineGreen500 } = primitives.color

/** An action on its card: the texts that say what it is about, and its buttons. */
export const ActionCardContent = (props: ActionCardContentProps) => {
  const { title, description, timeToComplete, calloutText, isComplete, onPress, stageView, testID } = props
  const { cardPaddingDefault: padding } = useTheme()
  const { fontScale } = useWindowDimensions()
  // The content keeps its greatest height, so that the cards below don't move when a button disappears.
  const [minHeight, setMinHeight] = useState(0)

  const time = useMessageText(timeToComplete ? messages.minutesToComplete : undefined, {
    minutes: timeToComplete,
  })
  const timeAndDescription = [time, useMessageText(description)].filter(Boolean).join(' · ')
  const titleText = useMessageText(title)
  const callout = useMessageText(calloutText)
  return (
    <View
      onLayout={({ nativeEvent }) => setMinHeight(height => Math.max(height, nativeEvent.layout.height))}
      style={{ minHeight }}
    >
      {/* The buttons aren't inside: screen readers can't reach a button within a button. */}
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
        {!!timeAndDescription && (
          <TessorBody
            size="small"
            weight="light"
            lineHeightMultiplier={1.4}
            color={carbonGray700}
            numberOfLines={stageView || fontScale > 1 ? undefined : 1}
            testID={TIME_DESCRIPTION_TESTID}
          >
            {timeAndDescription}
          </TessorBody>
        )}
      </PressTarget>
      <ActionCardButtons {...props} />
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
