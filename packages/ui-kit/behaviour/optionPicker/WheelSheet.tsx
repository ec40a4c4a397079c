import { OptionPicker } from '@zelto/platform/optionPicker'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { useState } from 'react'
import { Button, StyleSheet, View } from 'react-native'
import { ModalWindow } from '../ModalWindow'
import { PressTarget } from '../PressTarget'
import { type PickerTargetProps } from './PickerButton'

type Props<Value extends string | number> = Pick<
  PickerTargetProps<Value>,
  'prompt' | 'options' | 'value' | 'onChange' | 'doneLabel'
> & { onClose: () => void }

/**
 * A sheet with the wheel of iOS. Turning the wheel changes nothing yet: only the "Done" button reports the option on it.
 * A press above the sheet closes it without a change.
 */
export const WheelSheet = <Value extends string | number>({
  prompt,
  options,
  value,
  onChange,
  doneLabel,
  onClose,
}: Props<Value>) => {
  const { right, left } = useSafeAreaInsets()
  const [wheelIndex, setWheelIndex] = useState(() => {
    const selectedIndex = options.findIndex(option => option.value === value)
    // Without a selected option the wheel stands at the first one, so "Done" chooses that.
    return Math.max(selectedIndex, 0)
  })
  const wheelOption = options[wheelIndex]

  const confirm = () => {
    if (wheelOption) onChange(wheelOption.value, wheelIndex)
    onClose()
  }
  return (
    <ModalWindow isOpen isTransparent animationType="slide" onClose={onClose}>
      <PressTarget accessible={false} style={styles.background} onPress={onClose} />
      <View style={[styles.sheet, { paddingRight: right, paddingLeft: left }]}>
        <View style={styles.doneButton}>
          <Button title={doneLabel} onPress={confirm} />
        </View>
        <OptionPicker
          prompt={prompt}
          options={options}
          value={wheelOption?.value}
          onChange={(_, index) => setWheelIndex(index)}
        />
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  background: { flex: 1 },
  sheet: { backgroundColor: 'white', paddingBottom: 24, borderTopWidth: 1, borderColor: 'lightgray' },
  doneButton: { alignSelf: 'flex-end', padding: 8 },
})
