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
  /** What is selected at first. Later changes aren't followed. */
  initialValue?: OptionValue
  /** For a caller that holds the value itself, such as a form. */
  value?: unknown
  placeholderMessage?: ZeltoIntlMessage
  /** Its name for screen readers. */
  title?: ZeltoIntlMessage
  onSelectOption?: (value: OptionValue) => void
  errorText?: ZeltoIntlMessage
  'aria-describedby'?: string
  testID?: string
  ref?: Ref<{ focus: () => void }>
}

/** A dropdown with the system's own list of options. */
export const DropdownSelect = ({
  options,
  initialValue,
  placeholderMessage,
  title,
  onSelectOption,
  errorText,
  testID,
  ref,
  ...props
}: DropdownSelectProps) => {
  const [chosen, setChosen] = useState(initialValue || undefined)
  const errorId = useId()
  const [isFocused, setFocused] = useState(false)
  const format = formatMessageCreator(useIntl())
  const value = 'value' in props ? (props.value as OptionValue) : chosen
  const items = options.map(option => ({ value: option.value, label: format(option.label) }))
  const placeholder = format(placeholderMessage)
  return (
    <View style={{ width: '100%' }}>
      <OptionPickerTarget
        ref={ref}
        prompt={plainText(format(title)) || placeholder}
        aria-describedby={describedBy(props['aria-describedby'], !!errorText && errorId)}
        testID={testID}
        placeholder={placeholder}
        doneLabel={format(messages.done)}
        options={items}
        value={value}
        onChange={picked => {
          setChosen(picked)
          onSelectOption?.(picked)
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      >
        <DropdownFace
          isFocused={isFocused}
          text={items.find(item => item.value === value)?.label ?? placeholder}
        />
      </OptionPickerTarget>
      <FieldError nativeID={errorId} message={errorText} />
    </View>
  )
}
