import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect, useRef } from 'react'
import { Animated, type ScrollView, StyleSheet, type View } from 'react-native'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'
import { StepContent, type StepContentProps } from './StepContent'
import { ZMDeletingScreenStepMap, ZMManualSyncScreenStepMap, ZMPairingScreenStepMap } from './stepMaps'
import { useSerialInView } from './useSerialInView'
import { useShownStep } from './useShownStep'
import { ZMCircle } from './ZMCircle'

const styles = StyleSheet.create({
  content: { width: '100%', marginTop: 24, outlineStyle: 'solid', outlineWidth: 0 },
})

const stepsOf = (operation: string) => {
  if (operation === 'sync') return ZMManualSyncScreenStepMap
  return operation === 'pair' ? ZMPairingScreenStepMap : ZMDeletingScreenStepMap
}

interface Props extends StepContentProps {
  /** One that the operation doesn't have changes nothing. */
  step: string
  /** What the primary button does, by step. */
  onPrimaryMap: Partial<Record<string, () => void>>
  onCancel: () => void
  /** "pair", "sync", or anything else for the deletion of the meter's history. */
  operation: string
}

/** What happens with the meter, step by step. */
export const ZMConnectingScreen = ({ step, onPrimaryMap, onCancel, operation, ...content }: Props) => {
  const { shown, percentDone, statusIcon, style, isArrived } = useShownStep(stepsOf(operation), step)
  const { title, flipMeter, progressCircleColor, showCancel, primaryButtonLabel } = shown

  const scroller = useRef<ScrollView>(null)
  const stepView = useRef<View>(null)
  const { placeWindow, placeStep, placeSerial } = useSerialInView(scroller, !!shown.showSerial)
  // Whether a keyboard's focus is on a button of the step. Such a button goes with its step, and the focus with it.
  const hasFocus = useRef(false)
  useEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false })
    if (hasFocus.current) moveFocus(stepView.current)
  }, [shown])
  const watchFocus = {
    onFocus: () => (hasFocus.current = isKeyboardFocusShown()),
    onBlur: () => (hasFocus.current = false),
  }

  const cancel = useSinglePress(onCancel)
  // While a step fades out, its button doesn't do what that of the next step does.
  const goOn = useSinglePress(() => isArrived && onPrimaryMap[step]?.())
  return (
    <MeterScreen onClose={cancel}>
      <InnerContainer ref={scroller} onLayout={placeWindow}>
        <ZMCircle {...{ percentDone, statusIcon, flipMeter, progressCircleColor }} />
        <Animated.View
          key={title.id}
          {...watchFocus}
          ref={stepView}
          tabIndex={-1}
          onLayout={placeStep}
          style={[styles.content, style]}
        >
          <StepContent {...content} step={shown} onSerialLayout={placeSerial} />
        </Animated.View>
      </InnerContainer>
      {(primaryButtonLabel || showCancel) && (
        <Animated.View key={title.id} {...watchFocus} style={style}>
          <BottomButtons>
            {showCancel && (
              <BottomButton
                appearance={primaryButtonLabel ? 'link' : 'outline'}
                labelMessage={primaryButtonLabel ? messages.cancel : messages.close}
                onPress={cancel}
              />
            )}
            {primaryButtonLabel && <BottomButton labelMessage={primaryButtonLabel} onPress={goOn} />}
          </BottomButtons>
        </Animated.View>
      )}
    </MeterScreen>
  )
}
