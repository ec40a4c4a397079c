import { OptionPicker } from '@zelto/platform/optionPicker'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { PickerButton, type PickerTargetProps } from './PickerButton'

const styles = StyleSheet.create({ hidden: { display: 'none' } })

/** For Android: a press on the field opens the system's dialog with the options. */
export const DialogTarget = <Value extends string | number>(props: PickerTargetProps<Value>) => {
  const { testID, doneLabel: _, children, ref, ...picker } = props
  const { prompt, options, value, disabled } = picker
  const hiddenPicker = useRef<{ focus: () => void }>(null)
  return (
    <>
      <PickerButton
        {...{ prompt, options, value, disabled, testID, ref }}
        // Opens the dialog: the native picker answers `focus` with a click on itself, also while it is hidden
        // (ReactPickerManager.java of @react-native-picker/picker).
        onPress={() => hiddenPicker.current?.focus()}
      >
        {children}
      </PickerButton>
      <OptionPicker {...picker} ref={hiddenPicker} style={styles.hidden} />
    </>
  )
}
