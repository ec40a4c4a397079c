import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { OptionPickerTarget } from '@zelto/ui-kit/behaviour/OptionPickerTarget'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type Ref, useId, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { plainText } from '../text/plainText'
import { DropdownFace } from './DropdownFace'
import { type DropdownOption, type OptionValue } from './options'

export interface DropdownSelectProps {
  options: readonly DropdownOption[]
  /** The value that is selected at first. 0 and "" select nothing, as in an empty field. Later changes have no effect. */
  initialValue?: OptionValue
  /** The selected value, if the caller keeps it: null for none. Without this property, the dropdown keeps it itself. */
  value?: unknown
  placeholderMessage?: ZeltoIntlMessage
  /** The name of the dropdown for screen readers. */
  title?: ZeltoIntlMessage
  onSelectOption?: (value: OptionValue) => void
  errorText?: ZeltoIntlMessage
  'aria-describedby'?: string
  testID?: string
  ref?: Ref<{ focus: () => void }>
}

/** A field that shows the selected option. Pressing it opens the system's own list of options. */
export const DropdownSelect = ({
  options,
  initialValue,
  value,
  placeholderMessage,
  title,
  onSelectOption,
  errorText,
  'aria-describedby': descriptionId,
  testID,
  ref,
}: DropdownSelectProps) => {
  const [lastChosen, setLastChosen] = useState(initialValue || undefined)
  const isValueFromCaller = value !== undefined
  const selectedValue = isValueFromCaller ? value : lastChosen
  const [isFocused, setFocused] = useState(false)
  const errorId = useId()

  const format = formatMessageCreator(useIntl())
  const placeholder = format(placeholderMessage)
  const pickerOptions = options.map(option => ({ value: option.value, label: format(option.label) }))
  const selectedOption = pickerOptions.find(option => option.value === selectedValue)
  return (
    <View style={{ width: '100%' }}>
      <OptionPickerTarget
        ref={ref}
        prompt={plainText(format(title)) || placeholder}
        aria-describedby={describedBy(descriptionId, !!errorText && errorId)}
        testID={testID}
        placeholder={placeholder}
        doneLabel={format(messages.done)}
        options={pickerOptions}
        value={selectedOption?.value}
        onChange={chosenValue => {
          setLastChosen(chosenValue)
          onSelectOption?.(chosenValue)
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      >
        <DropdownFace isFocused={isFocused} text={selectedOption?.label ?? placeholder} />
      </OptionPickerTarget>
      <FieldError nativeID={errorId} message={errorText} />
    </View>
  )
}
