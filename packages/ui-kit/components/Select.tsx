import { messages } from '@zelto/translations/messages'
import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { OptionPickerTarget } from '../behaviour/OptionPickerTarget'
import { describedBy } from '../behaviour/text/fieldAccessibility'
import { FlexItem } from '../core/layout'
import { colors, mapBorderRadiiValuesToSpacing } from '../core/tokens'
import { useZeltoIntl } from '../intl/useZeltoIntl'
import { type ChoiceOption, type ChoiceValue } from './choice/ChoiceListFrame'
import { FieldBox, FieldFrame, FieldIcon } from './input/fieldParts'
import { type FieldProps } from './input/FormWrapper'
import { mapVariantToInputScale } from './input/inputSizes'
import { TextInputProvider, useTextInputContext } from './input/TextInputProvider'
import { Text } from './text/Text'

const focusOutline = {
  outlineStyle: 'solid',
  outlineWidth: 2,
  outlineColor: colors.blueBase,
  borderRadius: mapBorderRadiiValuesToSpacing('B'),
} as const

interface SelectNativeBaseProps {
  items: ChoiceOption[]
  /** The value of the selected item, which the caller keeps. Without a value, or with "", no item is selected. */
  value?: ChoiceValue
  /** Shown while no item is selected. By default "Select..." in every language, so translated forms pass a text of their own. */
  placeholder?: string
  onValueChange?: (value: ChoiceValue) => void
  testID?: string
  /** Lets a form lead to this field when something is wrong with it. */
  ref?: Ref<{ focus: () => void }>
}

/** The box that opens the list of options. It stands in a `TextInputProvider`, which knows its label, error and so on. */
const SelectNativeBase = ({
  items,
  value = '',
  placeholder = 'Select...',
  onValueChange,
  testID,
  ref,
}: SelectNativeBaseProps) => {
  const { label, disabled, error, required, variant, state, ...field } = useTextInputContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  const textOf = (message: ChoiceOption['label']) => formatMessageAccessibility(message) ?? ''

  const selectedItem = value === '' ? undefined : items.find(item => item.value === value)

  // Usually a blue border shows the focus. The border of a field with an error stays red, and a select has no cursor that
  // would show the focus instead, so it gets an outline.
  const [isFocused, setFocused] = useState(false)
  const hasBlueBorder = state === 'focused'
  const needsOutline = isFocused && !hasBlueBorder

  return (
    <FieldFrame>
      <OptionPickerTarget
        ref={ref}
        prompt={formatMessageAccessibility(label) ?? placeholder}
        doneLabel={textOf(messages.done)}
        options={items.map(item => ({ value: item.value, label: textOf(item.label) }))}
        value={selectedItem?.value}
        placeholder={placeholder}
        disabled={disabled}
        testID={testID}
        onChange={selectedValue => onValueChange?.(selectedValue)}
        onFocus={() => {
          setFocused(true)
          field.sendFocus()
        }}
        onBlur={() => {
          setFocused(false)
          field.sendBlur()
        }}
        aria-invalid={!!error}
        aria-required={required}
        aria-describedby={describedBy(!!field.helperText && field.helperId, !!error && field.errorId)}
      >
        <View style={needsOutline && focusOutline}>
          <FieldBox>
            <FlexItem grow={1} shrink={1}>
              <Text text={selectedItem?.label ?? placeholder} typeScale={mapVariantToInputScale(variant)} />
            </FlexItem>
            <FieldIcon name="chevron-down" />
          </FieldBox>
        </View>
      </OptionPickerTarget>
    </FieldFrame>
  )
}

interface Props extends FieldProps, SelectNativeBaseProps {
  disabled?: boolean
}

/** A field for one of several options, which opens the system's own list of them. */
export const Select = ({
  disabled = false,
  error,
  helperText,
  label,
  required = false,
  variant = 'large',
  ...select
}: Props) => (
  <TextInputProvider {...{ disabled, error, helperText, label, required, variant }}>
    <SelectNativeBase {...select} />
  </TextInputProvider>
)
