import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { type LayoutChangeEvent, useWindowDimensions, View } from 'react-native'
import { ActionCardButtons } from './ActionCardButtons'
import { type ActionCardContentProps } from './ActionCardProps'

export const TITLE_TESTID = 'ACTIONCARDCONTENT_TITLE'
export const TIME_DESCRIPTION_TESTID = 'ACTIONCARDCONTENT_TIME_DESCRIPTION'
export const CALLOUT_TESTID = 'ACTIONCARDCONTENT_CALLOUT'

const { calciumBlue900, carbonGray700, clorineGreen700 } = primitives.color

/**
 * Measures the content and returns the greatest height that it has had. As the minimum height around the content, that keeps
 * the cards below in place when a button disappears. In another width, as after a rotation of the phone, it starts anew.
 */
const useGreatestHeight = () => {
  const [greatest, setGreatest] = useState({ width: 0, height: 0 })
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    setGreatest(previous =>
      width === previous.width && height <= previous.height ? previous : { width, height },
    )
  }
  return { greatestHeight: greatest.height, onLayout }
}

/** An action on its card: the texts that say what it is about, and its buttons. */
export const ActionCardContent = (props: ActionCardContentProps) => {
  const { title, description, timeToComplete, calloutText, isComplete, onPress, place, testID } = props
  const { cardPaddingDefault: padding } = useTheme()
  const { fontScale } = useWindowDimensions()
  const { greatestHeight, onLayout } = useGreatestHeight()

  const time = useMessageText(timeToComplete ? messages.minutesToComplete : undefined, {
    minutes: timeToComplete,
  })
  const timeAndDescription = [time, useMessageText(description)].filter(Boolean).join(' · ')
  const titleText = useMessageText(title)
  const callout = useMessageText(calloutText)
  return (
    <View style={{ minHeight: greatestHeight }}>
      <View onLayout={onLayout}>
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
            weight="bold"
            lineHeightMultiplier={1.3}
            color={isComplete ? carbonGray700 : calciumBlue900}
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
              numberOfLines={place === 'today' && fontScale <= 1 ? 1 : undefined}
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
            color={clorineGreen700}
            testID={CALLOUT_TESTID}
            style={{ paddingHorizontal: padding, paddingBottom: padding }}
          >
            {callout}
          </TessorBody>
        )}
      </View>
    </View>
  )
}
