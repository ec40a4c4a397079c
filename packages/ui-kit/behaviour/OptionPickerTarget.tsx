import { isAndroid, isIOS, platformName } from '@zelto/platform/name'
import { OptionPicker, type OptionPickerProps } from '@zelto/platform/optionPicker'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { type ReactNode, type Ref, useRef, useState } from 'react'
import { Button, StyleSheet, View } from 'react-native'
import { ModalWindow } from './ModalWindow'
import { PressTarget } from './PressTarget'

interface Props<Value extends string | number> extends Omit<
  OptionPickerProps<Value>,
  'style' | 'optionStyle'
> {
  /** The button under the wheel of iOS, which takes over the option that the wheel shows. */
  doneLabel: string
  testID?: string
  /** What is seen of it: as a rule a field with the selected option. */
  children: ReactNode
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, opacity: 0 },
  // Safari zooms in on controls with a smaller font.
  select: { flex: 1, minHeight: 0, fontSize: 16, cursor: 'pointer' },
  hidden: { display: 'none' },
  background: { flex: 1 },
  sheet: { backgroundColor: 'white', paddingBottom: 24, borderTopWidth: 1, borderColor: 'lightgray' },
  done: { alignSelf: 'flex-end', padding: 8 },
})

/** In a browser the menu lies invisibly over the face, so that it opens by a finger, a pointer and a key. */
const CoveredFace = <Value extends string | number>(props: Props<Value>) => {
  const { children, testID, doneLabel: _, ...picker } = props
  return (
    <View testID={testID}>
      <View aria-hidden>{children}</View>
      <OptionPicker {...picker} style={styles.cover} optionStyle={styles.select} />
    </View>
  )
}

/** The wheel of iOS, in a sheet. Closed by a press above it, it changes nothing. */
const WheelSheet = <Value extends string | number>({
  doneLabel,
  onClose,
  ...picker
}: Pick<Props<Value>, 'prompt' | 'options' | 'value' | 'onChange' | 'doneLabel'> & {
  onClose: () => void
}) => {
  const { options, onChange } = picker
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      options.findIndex(({ value }) => value === picker.value),
    ),
  )
  const option = options[index]
  const { right, left } = useSafeAreaInsets()
  return (
    <ModalWindow isOpen isTransparent animationType="slide" onClose={onClose}>
      <PressTarget accessible={false} style={styles.background} onPress={onClose} />
      <View style={[styles.sheet, { paddingRight: right, paddingLeft: left }]}>
        <View style={styles.done}>
          <Button
            title={doneLabel}
            onPress={() => {
              if (option) onChange(option.value, index)
              onClose()
            }}
          />
        </View>
        <OptionPicker {...picker} value={option?.value} onChange={(_, chosen) => setIndex(chosen)} />
      </View>
    </ModalWindow>
  )
}

const PressedFace = <Value extends string | number>({
  children,
  testID,
  doneLabel,
  onFocus,
  onBlur,
  ref,
  ...picker
}: Props<Value>) => {
  const { prompt, options, value, disabled } = picker
  const dialog = useRef<{ focus: () => void }>(null)
  const [isOpen, setOpen] = useState(false)
  const open = () => {
    if (isAndroid()) return dialog.current?.focus()
    setOpen(true)
    onFocus?.()
  }
  const close = () => {
    setOpen(false)
    onBlur?.()
  }
  return (
    <>
      <PressTarget
        ref={ref as Ref<View>}
        accessibilityLabel={prompt}
        accessibilityValue={{ text: options.find(option => option.value === value)?.label }}
        {...{ testID, disabled }}
        onPress={open}
      >
        {children}
      </PressTarget>
      {isAndroid() && (
        <OptionPicker {...picker} {...{ onFocus, onBlur }} ref={dialog} style={styles.hidden} />
      )}
      {isIOS() && isOpen && (
        <WheelSheet {...{ prompt, options, value, doneLabel }} onChange={picker.onChange} onClose={close} />
      )}
    </>
  )
}

/** Opens the system's own list of options: a wheel in a sheet on iOS, a dialog on Android, a menu in the browser. */
export const OptionPickerTarget = platformName === 'web' ? CoveredFace : PressedFace
