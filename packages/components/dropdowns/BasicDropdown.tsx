import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type Ref, useState } from 'react'
import { type StyleProp, type View, type ViewStyle } from 'react-native'
import { useMessageName, useMessageText } from '../text/useMessageText'
import { DropdownFace } from './DropdownFace'
import { OptionList, type OptionListProps } from './OptionList'
import { type DropdownOption, getOrCreateCustomOption, type OptionValue } from './options'

export interface BasicDropdownProps extends OptionListProps {
  /** What is selected at first. Later changes aren't followed. */
  initialValue?: OptionValue
  /** For a caller that holds the value itself, such as a form: the face always shows this one. */
  value?: unknown
  onSelectOption?: (value: OptionValue) => void
  /** Shows a value that no option has as an option of its own. */
  allowCustomValues?: boolean
  'aria-describedby'?: string
  testID?: string
  style?: StyleProp<ViewStyle>
  ref?: Ref<View>
}

/** Shows the selected option. Pressed, it opens a page with all of them. */
export const BasicDropdown = ({
  initialValue,
  onSelectOption,
  allowCustomValues,
  testID,
  style,
  ref,
  ...props
}: BasicDropdownProps) => {
  const { options, placeholderMessage, title, onInputChange } = props
  const [chosen, setChosen] = useState(() =>
    getOrCreateCustomOption(initialValue, options, allowCustomValues),
  )
  const [isOpen, setOpen] = useState(false)
  const held = 'value' in props ? props.value : chosen?.value
  const selected =
    getOrCreateCustomOption(held, options, allowCustomValues) ??
    // A text that was just added is among no options.
    (chosen?.value === held ? chosen : undefined)
  const text = useMessageText(selected?.label ?? placeholderMessage)
  const name = useMessageName(title ?? placeholderMessage)
  const close = () => setOpen(false)
  const choose = (option: DropdownOption) => {
    setChosen(option)
    onSelectOption?.(option.value)
    close()
  }
  return (
    <>
      <PressTarget
        ref={ref}
        accessibilityLabel={name && name !== text ? `${name}, ${text}` : text}
        aria-describedby={props['aria-describedby']}
        aria-expanded={isOpen}
        testID={testID}
        onPress={() => {
          onInputChange?.('')
          setOpen(true)
        }}
        style={[{ width: '100%' }, style]}
      >
        <DropdownFace text={text} />
      </PressTarget>
      <ModalWindow
        isOpen={isOpen}
        animationType="slide"
        accessibilityLabel={name || undefined}
        onClose={close}
      >
        <OptionList {...props} onChoose={choose} onClose={close} />
      </ModalWindow>
    </>
  )
}
