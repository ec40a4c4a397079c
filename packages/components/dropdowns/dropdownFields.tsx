import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ComponentProps, type ComponentType, useId, useMemo } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { useField } from '../forms/useField'
import { useTheme } from '../styled'
import { BasicDropdown, type BasicDropdownProps } from './BasicDropdown'
import { createAddOption } from './createAddOption'
import { DropdownSelect } from './DropdownSelect'
import { type DropdownOption, type OptionFilter, searchFilter } from './options'

interface ErrorProps extends Pick<LabeledFieldProps, 'errorMessage' | 'errorText'> {
  errorStyle?: Omit<ComponentProps<typeof FieldError>, 'message' | 'nativeID'>
}

/** A `BasicDropdown` with its error text below. `style` is for both together, `faceStyle` only for the dropdown. */
const DropdownWithError = ({
  errorMessage,
  errorText,
  errorStyle,
  style,
  faceStyle,
  ...dropdown
}: ErrorProps & BasicDropdownProps & { faceStyle?: StyleProp<ViewStyle> }) => {
  const errorId = useId()
  const error = errorMessage || errorText
  return (
    <View style={[{ width: '100%' }, style]}>
      <BasicDropdown
        {...dropdown}
        aria-describedby={describedBy(dropdown['aria-describedby'], !!error && errorId)}
        style={faceStyle}
      />
      <FieldError {...errorStyle} nativeID={errorId} message={error} />
    </View>
  )
}

/** The same, but with `style` only for the dropdown. */
const StyledDropdownWithError = ({ style, ...dropdown }: ComponentProps<typeof DropdownWithError>) => (
  <DropdownWithError {...dropdown} faceStyle={style} />
)

type LabelProps = Pick<LabeledFieldProps, 'labelMessage' | 'helperText' | 'spacerSize' | 'isLarge'> & {
  /** Added to the dropdown together with its label. */
  style?: StyleProp<ViewStyle>
}

/** Makes a variant of a dropdown that has a label above it. */
const withLabel = <Props extends { title?: ZeltoIntlMessage }>(
  Dropdown: ComponentType<Props>,
  isLargeByDefault?: boolean,
) => {
  const WithLabel = ({
    labelMessage,
    helperText,
    spacerSize,
    isLarge = isLargeByDefault,
    style,
    ...dropdown
  }: Omit<Props, 'title' | 'style'> & LabelProps) => {
    const helperId = useId()
    return (
      <LabeledFormElement {...{ helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
        <Dropdown
          {...(dropdown as unknown as Props)}
          title={labelMessage}
          aria-describedby={helperText ? helperId : undefined}
        />
      </LabeledFormElement>
    )
  }
  return WithLabel
}

/** The properties that a dropdown gets from the form. */
type BoundProps = 'value' | 'initialValue' | 'onSelectOption' | 'errorText' | 'ref'

interface FieldProps {
  /** The name of the form's field that has the value. */
  fieldName: string
  /** Whether a search shows only the options whose label contains the typed text. */
  searchable?: boolean
  filterFunction?: OptionFilter
}

/**
 * Makes a variant of a dropdown whose value is a field of the enclosing form. If it is creatable, people can also add a text that isn't
 * among the options.
 */
const withFormField = <Props extends { options: readonly DropdownOption[] }>(
  Dropdown: ComponentType<Props>,
  isCreatable = false,
) => {
  const WithFormField = ({
    fieldName,
    searchable,
    filterFunction,
    ...dropdown
  }: Omit<Props, BoundProps | 'allowCustomValues' | keyof FieldProps> & FieldProps) => {
    const { value, onChange, error, ref } = useField(fieldName)
    const intl = useIntl()
    const theme = useTheme()
    const { options } = dropdown as unknown as Props
    const addOption = useMemo(() => createAddOption(theme, options, intl), [theme, options, intl])
    const boundProps = {
      // A dropdown would keep its own value without one.
      value: value ?? null,
      ref,
      allowCustomValues: isCreatable,
      onSelectOption: onChange,
      errorText: error,
      filterFunction: (option: DropdownOption, text: string) =>
        searchFilter(option, intl, text, searchable, filterFunction),
      ...(isCreatable && { specialOptionCreators: [addOption] }),
    }
    return <Dropdown {...(dropdown as unknown as Props)} {...boundProps} />
  }
  return WithFormField
}

export const LabeledBasicDropdown = withLabel(DropdownWithError)
export const BasicDropdownField = withFormField(DropdownWithError)
export const CreatableDropdownField = withFormField(StyledDropdownWithError, true)
export const LabeledBasicDropdownField = withFormField(LabeledBasicDropdown)
export const LabeledCreatableDropdownField = withFormField(LabeledBasicDropdown, true)

export const LabeledDropdownSelect = withLabel(DropdownSelect, true)
export const DropdownSelectField = withFormField(DropdownSelect)
export const LabeledDropdownSelectField = withFormField(LabeledDropdownSelect)
