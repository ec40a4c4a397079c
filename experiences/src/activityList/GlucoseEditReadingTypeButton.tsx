/*
 * Shows a line of text that can be pressed and keeps no state: a press only calls `onPress`. The
 * visible text is the same for every reading, so the other props go to `useReadingLabel`, which
 * adds the value and time for screen readers.
 */
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import { TEXT_LEFT } from './EntryReading'
import { useGlucoseEditorStyles } from './useGlucoseEditorStyles'
import { type ReadingProps, useReadingLabel } from './useReadingLabel'

/**
 * `TEXT_LEFT` is 24 + 12 = 36, so the text begins below the entry's label. `styles.label` must
 * follow the shared `label` in the style array, or the text would be centred.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', justifyContent: 'center', marginLeft: TEXT_LEFT },
  label: { textAlign: 'left' },
})

/** The button "Edit Reading Type" below a glucose reading. The host then shows `GlucoseMeasurementTimeEdit` in its place. */
export const GlucoseEditReadingTypeButton = ({
  onPress,
  ...reading
}: ReadingProps & { onPress: () => void }) => {
  const theme = useTheme()
  const { label } = useGlucoseEditorStyles()
  return (
    <PressTarget
      aria-label={useReadingLabel(reading)}
      pressedOpacity={0.6}
      onPress={onPress}
      style={[styles.button, { minHeight: theme.glucoseMeasurementContainerHeight }]}
    >
      <Base message={messages.editReadingType} style={[label, styles.label]} />
    </PressTarget>
  )
}
