import { moveFocus } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect, useRef } from 'react'
import { Animated, type ScrollView, StyleSheet, type View } from 'react-native'
import { useKeyboardFocusWithin } from '../useKeyboardFocusWithin'
import { BottomButton, BottomButtons } from './BottomButtons'
import { InnerContainer, MeterScreen } from './MeterScreen'
import { StepContent, type StepContentProps } from './StepContent'
import {
  type MeterOperation,
  ZMDeletingScreenStepMap,
  ZMManualSyncScreenStepMap,
  ZMPairingScreenStepMap,
} from './stepMaps'
import { useSerialInView } from './useSerialInView'
import { useShownStep } from './useShownStep'
import { ZMCircle } from './ZMCircle'

const styles = StyleSheet.create({
  content: { width: '100%', marginTop: 24, outlineStyle: 'solid', outlineWidth: 0 },
})

const getStepMap = (operation: MeterOperation) => {
  if (operation === 'pair') return ZMPairingScreenStepMap
  return operation === 'sync' ? ZMManualSyncScreenStepMap : ZMDeletingScreenStepMap
}

interface Props extends StepContentProps {
  operation: MeterOperation
  /**
   * The name of the current step in the operation's map (`stepMaps.ts`). For a name that isn't there, the screen keeps the
   * previous step, and the primary button does nothing until the next step.
   */
  step: string
  /** What the primary button does, by the names of the steps that have one. */
  onPrimaryMap: Partial<Record<string, () => void>>
  onCancel: () => void
}

/** Shows what the app is doing with the blood meter, step by step. The caller decides which step is next. */
export const ZMConnectingScreen = ({
  operation,
  step,
  onPrimaryMap,
  onCancel,
  ...stepContentProps
}: Props) => {
  const { visibleStep, percentDone, statusIcon, style, isStepVisible } = useShownStep(
    getStepMap(operation),
    step,
  )
  const { title, flipMeter, progressCircleColor, showCancel, primaryButtonLabel } = visibleStep

  const scroller = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const { onScrollerLayout, onStepLayout, onSerialLayout } = useSerialInView(
    scroller,
    !!visibleStep.showSerial,
  )

  // A button disappears together with its step. If it has the keyboard's focus then, the focus moves to the next step.
  const { hasKeyboardFocus, focusEvents } = useKeyboardFocusWithin()
  useEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false })
    if (hasKeyboardFocus()) moveFocus(content.current)
  }, [visibleStep, hasKeyboardFocus])

  const cancel = useSinglePress(onCancel)
  const pressPrimary = useSinglePress(() => {
    // While the previous step fades out, its button is still there. It must not do what the button of the new step does.
    if (isStepVisible) onPrimaryMap[step]?.()
  })
  return (
    <MeterScreen onClose={cancel}>
      <InnerContainer ref={scroller} onLayout={onScrollerLayout}>
        <ZMCircle {...{ percentDone, statusIcon, flipMeter, progressCircleColor }} />
        <Animated.View
          key={title.id}
          {...focusEvents}
          ref={content}
          tabIndex={-1}
          onLayout={onStepLayout}
          style={[styles.content, style]}
        >
          <StepContent {...stepContentProps} step={visibleStep} onSerialLayout={onSerialLayout} />
        </Animated.View>
      </InnerContainer>
      {(primaryButtonLabel || showCancel) && (
        <Animated.View key={title.id} {...focusEvents} style={style}>
          <BottomButtons>
            {showCancel && (
              <BottomButton
                appearance={primaryButtonLabel ? 'link' : 'outline'}
                labelMessage={primaryButtonLabel ? messages.cancel : messages.close}
                onPress={cancel}
              />
            )}
            {primaryButtonLabel && <BottomButton labelMessage={primaryButtonLabel} onPress={pressPrimary} />}
          </BottomButtons>
        </Animated.View>
      )}
    </MeterScreen>
  )
}
