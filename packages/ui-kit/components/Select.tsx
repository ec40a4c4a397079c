import { messages } from '@zelto/translations/messages'
import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { OptionPickerTarget } from '../behaviour/OptionPickerTarget'
import { describedBy } from '../behaviour/text/fieldAccessibility'
import { FlexItem } from '../core/layout'
import { colors, mapBorderRadiiValuesToSpacing } from '../core/tokens'
import { useZeltoIntl } from '../intl/useZeltoIntl'
import { type ChoiceOption, type ChoiceValue } from './choice/ChoiceListFrame'
import { type FieldProps } from './input/FormWrapper'
import { mapVariantToInputScale } from './input/inputSizes'
import { getBorderColor } from './input/inputState'
import { TextInputBase } from './input/TextInputBase'
import { useTextInputContext } from './input/TextInputProvider'
import { Text } from './text/Text'

// A select has no cursor that would show the focus where the border doesn't: during an error, and right after it.
const focusOutline = {
  outlineStyle: 'solid',
  outlineWidth: 2,
  outlineColor: colors.blueBase,
  borderRadius: mapBorderRadiiValuesToSpacing('B'),
} as const

interface FaceProps {
  items: ChoiceOption[]
  value?: ChoiceValue
  placeholder?: string
  onValueChange?: (value: ChoiceValue) => void
  testID?: string
  /** On Android `focus` opens the options. */
  ref?: Ref<{ focus: () => void }>
}

/** The face of a select, which opens the system's own list of options. It stands inside a `TextInputBase.Provider`. */
const SelectNativeBase = ({
  items,
  value = '',
  placeholder = 'Select...',
  onValueChange,
  testID,
  ref,
}: FaceProps) => {
  const { disabled, label, error, errorId, required, variant, wrapStyles, ...field } = useTextInputContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  const [isFocused, setFocused] = useState(false)
  const chosen = value === '' ? undefined : items.find(item => item.value === value)
  return (
    <TextInputBase.FormWrapper>
      <OptionPickerTarget
        prompt={formatMessageAccessibility(label) ?? placeholder}
        doneLabel={formatMessageAccessibility(messages.done) ?? ''}
        options={items.map(item => ({
          value: item.value,
          label: formatMessageAccessibility(item.label) ?? '',
        }))}
        value={chosen?.value}
        onChange={picked => onValueChange?.(picked)}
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
        aria-describedby={describedBy(!!field.helperText && field.helperId, !!error && errorId)}
        {...{ ref, placeholder, disabled, testID }}
      >
        <View style={isFocused && wrapStyles.borderColor !== getBorderColor('focused') && focusOutline}>
          <TextInputBase.Wrap>
            <FlexItem grow={1} shrink={1}>
              <Text text={chosen?.label ?? placeholder} typeScale={mapVariantToInputScale(variant)} />
            </FlexItem>
            <TextInputBase.Icon name="chevron-down" />
          </TextInputBase.Wrap>
        </View>
      </OptionPickerTarget>
    </TextInputBase.FormWrapper>
  )
}

interface Props extends FieldProps, FaceProps {
  disabled?: boolean
}

/** A field for one of several options. */
export const Select = ({
  disabled = false,
  error,
  helperText,
  label,
  required = false,
  variant = 'large',
  ...face
}: Props) => (
  <TextInputBase.Provider {...{ disabled, error, helperText, label, required, variant }}>
    <SelectNativeBase {...face} />
  </TextInputBase.Provider>
)
