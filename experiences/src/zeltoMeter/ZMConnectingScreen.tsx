import { Button } from '@zelto/components/buttons/Button'
import { Link } from '@zelto/components/links/Link'
import { Heading3 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { useEffect, useRef, useState } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { MeterRing, MeterText, MeterTitle } from './MeterHeader'
import { BottomBar, BottomButton, MeterColumn, MeterScreen } from './MeterScreen'
import {
  ZMDeletingScreenStepMap,
  type ZMStepMapEntry,
  ZMManualSyncScreenStepMap,
  ZMPairingScreenStepMap,
} from './stepMaps'
import { useContentFade } from './useContentFade'
import { useSinglePress } from './useSinglePress'
import { WaitingDots } from './WaitingDots'

const styles = StyleSheet.create({
  content: { width: '100%' },
  step: { alignItems: 'center', gap: 16, marginTop: 24, outlineWidth: 0 },
  texts: { alignItems: 'center', gap: 16 },
  button: { width: '75%' },
  link: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
})

const stepsOf = (operation: string) => {
  if (operation === 'sync') return ZMManualSyncScreenStepMap
  return operation === 'pair' ? ZMPairingScreenStepMap : ZMDeletingScreenStepMap
}

/** As it is printed on the back of the meter. */
const printedSerial = (serial: string) => (serial.length > 2 ? `(21) ${serial.slice(2)}` : serial)

type Action = () => void

interface Props {
  /** One that the operation doesn't have changes nothing. */
  step: string
  /** What the primary button does, by step. */
  onPrimaryMap: Partial<Record<string, Action>>
  onCancel: Action
  onSupport: Action
  onAddGlucose?: Action
  onAddKetone?: Action
  /** "" until it is known. */
  serialNumber: string
  /** "pair", "sync", or anything else for the deletion of the meter's history. */
  operation: string
}

/** What happens with the meter, step by step. */
export const ZMConnectingScreen = ({
  step,
  onPrimaryMap,
  onCancel,
  onSupport,
  onAddGlucose,
  onAddKetone,
  serialNumber,
  operation,
}: Props) => {
  const steps = stepsOf(operation)
  const latest = useRef(steps.looking)
  const [percentDone, setPercentDone] = useState(steps.looking.percentDone)
  const [shown, setShown] = useState(steps.looking)
  const [statusIcon, setStatusIcon] = useState<ZMStepMapEntry['statusIcon']>()
  const { fade, style } = useContentFade()
  const scroller = useRef<ScrollView>(null)
  const entry = steps[step]
  useEffect(() => {
    if (!entry || entry === latest.current) return
    latest.current = entry
    setPercentDone(entry.percentDone)
    fade(
      () => {
        setShown(entry)
        scroller.current?.scrollTo({ y: 0, animated: false })
      },
      () => setStatusIcon(entry.statusIcon),
    )
  }, [entry, fade])

  // The buttons go with their step. A keyboard's focus that was on one moves to the next step.
  const stepView = useRef<View>(null)
  const hasFocus = useRef(false)
  useEffect(() => {
    if (hasFocus.current) moveFocus(stepView.current)
  }, [shown])
  const faded = {
    onFocus: () => (hasFocus.current = isKeyboardFocusShown()),
    onBlur: () => (hasFocus.current = false),
    style,
  }

  const cancel = useSinglePress(onCancel)
  // While a step fades out, its button doesn't do what that of the next step does.
  const goOn = useSinglePress(() => shown === entry && onPrimaryMap[step]?.())

  const { primaryButtonLabel, showCancel } = shown
  const title = useMessageText(shown.title)
  const description = useMessageText(shown.descriptionTop)
  const announced = useAnnounced(`${title}. ${description}`)
  return (
    <MeterScreen onClose={cancel}>
      <MeterColumn ref={scroller}>
        <MeterRing
          {...{ percentDone, statusIcon }}
          flipMeter={shown.flipMeter}
          progressCircleColor={shown.progressCircleColor}
        />
        <Animated.View {...faded} style={[styles.content, faded.style]}>
          <View key={shown.title.id} ref={stepView} tabIndex={-1} style={styles.step}>
            <View {...announced} style={styles.texts}>
              <MeterTitle aria-label={title}>
                {title}
                {shown.showEllipses && <WaitingDots />}
              </MeterTitle>
              <MeterText>{description}</MeterText>
            </View>
            {shown.showSerial && <Heading3>{printedSerial(serialNumber)}</Heading3>}
            {shown.showBiomarkerButtons && (
              <>
                <Button
                  intent="secondary"
                  appearance="outline"
                  labelMessage={messages.addGlucoseReading}
                  onPress={onAddGlucose}
                  style={styles.button}
                />
                <Button
                  intent="secondary"
                  appearance="outline"
                  labelMessage={messages.addKetoneReading}
                  onPress={onAddKetone}
                  style={styles.button}
                />
              </>
            )}
            {shown.descriptionBottom && <MeterText message={shown.descriptionBottom} />}
            {shown.supportLinkLabel && (
              <Link message={shown.supportLinkLabel} onPress={onSupport} style={styles.link} />
            )}
          </View>
        </Animated.View>
      </MeterColumn>
      {(primaryButtonLabel || showCancel) && (
        <Animated.View key={shown.title.id} {...faded}>
          <BottomBar>
            {showCancel && (
              <BottomButton
                appearance={primaryButtonLabel ? 'link' : 'outline'}
                labelMessage={primaryButtonLabel ? messages.cancel : messages.close}
                onPress={cancel}
              />
            )}
            {primaryButtonLabel && <BottomButton labelMessage={primaryButtonLabel} onPress={goOn} />}
          </BottomBar>
        </Animated.View>
      )}
    </MeterScreen>
  )
}
