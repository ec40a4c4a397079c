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

const AddButton = (button: ButtonProps) => (
  <Button intent="secondary" appearance="outline" width="narrow" {...button} style={styles.button} />
)

export interface StepContentProps {
  onSupport: () => void
  onAddGlucose?: () => void
  onAddKetone?: () => void
  /** "" until it is known. */
  serialNumber: string
}

/** The texts of a step, and what can be done in it besides going on. */
export const StepContent = ({
  step,
  onSupport,
  onAddGlucose,
  onAddKetone,
  serialNumber,
  onSerialLayout,
}: StepContentProps & { step: ZMStepMapEntry; onSerialLayout?: (event: LayoutChangeEvent) => void }) => {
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
          <AddButton labelMessage={messages.addGlucoseReading} onPress={onAddGlucose} />
          <AddButton labelMessage={messages.addKetoneReading} onPress={onAddKetone} />
        </>
      )}
      {step.descriptionBottom && <MeterText message={step.descriptionBottom} />}
      {step.supportLinkLabel && (
        <Link message={step.supportLinkLabel} onPress={onSupport} style={styles.link} />
      )}
    </View>
  )
}
