import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type Ref, useState } from 'react'
import { type StyleProp, type View, type ViewStyle } from 'react-native'
import { useMessageName, useMessageText } from '../text/useMessageText'
import { DropdownFace } from './DropdownFace'
import { OptionList, type OptionListProps } from './OptionList'
import { type DropdownOption, type OptionValue } from './options'
import { useSelectedOption } from './useSelectedOption'

export interface BasicDropdownProps extends OptionListProps {
  /** The value that is selected at first. Later changes have no effect. */
  initialValue?: OptionValue
  /** The selected value, if the caller keeps it: null for none. Without this property, the dropdown keeps it itself. */
  value?: unknown
  onSelectOption?: (value: OptionValue) => void
  /** Also shows a selected value that none of the options has, as it is. */
  allowCustomValues?: boolean
  'aria-describedby'?: string
  testID?: string
  style?: StyleProp<ViewStyle>
  ref?: Ref<View>
}

/** A field that shows the selected option. Pressing it opens a page with all options. */
export const BasicDropdown = ({
  initialValue,
  value,
  onSelectOption,
  allowCustomValues,
  'aria-describedby': describedBy,
  testID,
  style,
  ref,
  ...list
}: BasicDropdownProps) => {
  const { options, placeholderMessage, title, onInputChange } = list
  const [isListOpen, setListOpen] = useState(false)
  const [selectedOption, setSelectedOption] = useSelectedOption({
    options,
    initialValue,
    value,
    allowCustomValues,
  })
  const text = useMessageText(selectedOption?.label ?? placeholderMessage)
  const name = useMessageName(title ?? placeholderMessage)

  const openList = () => {
    // The search field is empty each time that the list opens.
    onInputChange?.('')
    setListOpen(true)
  }
  const closeList = () => setListOpen(false)
  const chooseOption = (option: DropdownOption) => {
    setSelectedOption(option)
    onSelectOption?.(option.value)
    closeList()
  }
  return (
    <>
      <PressTarget
        ref={ref}
        accessibilityLabel={name && name !== text ? `${name}, ${text}` : text}
        aria-describedby={describedBy}
        aria-expanded={isListOpen}
        testID={testID}
        onPress={openList}
        style={[{ width: '100%' }, style]}
      >
        <DropdownFace text={text} />
      </PressTarget>
      <ModalWindow
        isOpen={isListOpen}
        animationType="slide"
        accessibilityLabel={name || undefined}
        onClose={closeList}
      >
        <OptionList {...list} onChoose={chooseOption} onClose={closeList} />
      </ModalWindow>
    </>
  )
}
