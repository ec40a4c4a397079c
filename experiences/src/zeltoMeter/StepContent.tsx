import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { Link } from '@zelto/components/links/Link'
import { Heading3 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { messages } from '@zelto/translations/messages'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { MeterText, MeterTitle } from './meterTexts'
import { printedSerial } from './printedSerial'
import { type ZMStepMapEntry } from './stepMaps'
import { WaitingDots } from './WaitingDots'

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  button: { width: '75%' },
  link: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
})

const AddReadingButton = (button: ButtonProps) => (
  <Button intent="secondary" appearance="outline" width="narrow" {...button} style={styles.button} />
)

export interface StepContentProps {
  /** Opens the support article. */
  onSupport: () => void
  // These open the forms for typing in a reading. Only some steps have buttons for them.
  onAddGlucose?: () => void
  onAddKetone?: () => void
  /** Empty until the meter has told its number. */
  serialNumber: string
}

interface Props extends StepContentProps {
  step: ZMStepMapEntry
  /** Called with the position of the serial number, if the step shows it. */
  onSerialLayout?: (event: LayoutChangeEvent) => void
}

/**
 * The part of a step that scrolls: its texts, the buttons for adding readings, and the link to support. Screen readers announce
 * the texts when the step changes. The buttons for the next step and for cancelling are below, in `ZMConnectingScreen`.
 */
export const StepContent = ({
  step,
  onSupport,
  onAddGlucose,
  onAddKetone,
  serialNumber,
  onSerialLayout,
}: Props) => {
  const title = useMessageText(step.title)
  const description = useMessageText(step.descriptionTop)
  const serial = step.showSerial ? printedSerial(serialNumber) : ''
  return (
    <View style={styles.column}>
      <View {...useAnnounced(`${title}. ${description} ${serial}`.trim())} style={styles.column}>
        <MeterTitle aria-label={title}>
          {title}
          {step.showEllipses && <WaitingDots />}
        </MeterTitle>
        <MeterText>{description}</MeterText>
        {step.showSerial && <Heading3 onLayout={onSerialLayout}>{serial}</Heading3>}
      </View>
      {step.showBiomarkerButtons && (
        <>
          <AddReadingButton labelMessage={messages.addGlucoseReading} onPress={onAddGlucose} />
          <AddReadingButton labelMessage={messages.addKetoneReading} onPress={onAddKetone} />
        </>
      )}
      {step.descriptionBottom && <MeterText message={step.descriptionBottom} />}
      {step.supportLinkLabel && (
        <Link message={step.supportLinkLabel} onPress={onSupport} style={styles.link} />
      )}
    </View>
  )
}
