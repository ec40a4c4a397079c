import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { ChecklistIcon, IconClipboard, IconForm, IconHeadset } from '@zelto/icons/handDrawn/enrollment'
import { CheckmarkIcon, WarningIcon } from '@zelto/icons/handDrawn/marks'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages as generalMessages } from '@zelto/translations/messages'
import { MOBILE_STANDARD_BREAKPOINT } from '@zelto/utils/windowSize'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

export const ACTIVE = 'active'
export const PENDING = 'pending'
export const COMPLETE = 'complete'

type StepState = typeof ACTIVE | typeof PENDING | typeof COMPLETE

interface Step {
  Icon: LegacyIcon
  size: number
  label?: MessageDescriptor
}

/** Known steps by their names. Any other one gets a warning sign. */
const STEPS: Partial<Record<string, Step>> = {
  getStarted: { Icon: IconForm, size: 32, label: messages.getStarted },
  scheduleIntake: { Icon: IconHeadset, size: 32, label: messages.aboutZelto },
  roviviHistory: { Icon: IconClipboard, size: 32, label: messages.roviviInfo },
  finalSteps: { Icon: ChecklistIcon, size: 27, label: messages.finalSteps },
}
const UNKNOWN_STEP: Step = { Icon: WarningIcon, size: 32 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', justifyContent: 'space-between', gap: 16 },
  step: { alignItems: 'center', flexShrink: 1, gap: 8 },
  // Keeps the labels on one line, since one icon is smaller.
  icon: { height: 32, justifyContent: 'center' },
  label: { textAlign: 'center' },
})

const StepItem = ({ name, state }: { name: string; state: StepState }) => {
  const { buttonSmallTextFontSize } = useTheme()
  const { width } = useWindowDimensions()
  const { Icon, size, label } = STEPS[name] ?? UNKNOWN_STEP
  const { oxygenBlue700, carbonGray600 } = primitives.color
  const color = state === ACTIVE ? oxygenBlue700 : carbonGray600
  const text = useMessageText(label)
  const done = useMessageText(generalMessages.done)
  const hasText = width > MOBILE_STANDARD_BREAKPOINT
  // Screen readers say "Get Started, Done" for a complete step, and "current step" for the active one.
  const accessibleName = text && state === COMPLETE ? `${text}, ${done}` : text
  const currentStep = state === ACTIVE && { 'aria-current': 'step' }
  return (
    <View {...currentStep} accessible role="img" aria-label={accessibleName} style={styles.step}>
      <View style={styles.icon}>
        {state === COMPLETE ? (
          <CheckmarkIcon color={color} width={32} height={32} />
        ) : (
          <Icon color={color} width={size} height={size} />
        )}
      </View>
      {hasText && <Base style={[styles.label, { color, fontSize: buttonSmallTextFontSize }]}>{text}</Base>}
    </View>
  )
}

/**
 * The steps of an application in a row, each with its state. Complete steps have a check mark, and the active one has another
 * colour. In narrow windows, the steps have no visible labels.
 */
export const EnrollmentStatusBar = ({ steps }: { steps: Record<string, StepState> }) => (
  <View style={styles.row}>
    {Object.entries(steps).map(([name, state]) => (
      <StepItem key={name} name={name} state={state} />
    ))}
  </View>
)
