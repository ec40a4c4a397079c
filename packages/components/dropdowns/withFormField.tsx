import { containsText } from '@zelto/utils/texts'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type ComponentType, useMemo } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { useField } from '../forms/useField'
import { useTheme } from '../styled'
import { createAddOption } from './createAddOption'
import { type DropdownOption, type OptionFilter } from './options'

/** The properties that a dropdown gets from the form, so that callers can't set them. */
type BoundProps = Partial<Record<'value' | 'initialValue' | 'onSelectOption' | 'errorText' | 'ref', never>>

interface SearchProps {
  /** Whether a search shows only the options whose label contains the typed text. */
  searchable?: boolean
  /** Hides further options: those for which it returns false. */
  filterFunction?: OptionFilter
}

interface FieldProps extends SearchProps {
  /** The name of the form's field that has the value. */
  fieldName: string
}

/** Returns the filter for the options of a dropdown. */
const searchFilter =
  ({ searchable, filterFunction }: SearchProps, intl: IntlShape): OptionFilter =>
  (option, searchText) => {
    if (filterFunction && !filterFunction(option, searchText)) return false
    return !searchable || containsText(formatMessageCreator(intl)(option.label), searchText)
  }

/**
 * Makes a variant of a dropdown whose value is a field of the enclosing form. If it is creatable, people can also add a
 * text that isn't among the options.
 */
export const withFormField = <
  Props extends { options: readonly DropdownOption[]; allowCustomValues?: boolean },
>(
  Dropdown: ComponentType<Props>,
  { isCreatable = false } = {},
) => {
  const WithFormField = (props: Props & FieldProps & BoundProps) => {
    const { fieldName, options, allowCustomValues } = props
    const { value, onChange, error, ref } = useField(fieldName)
    const intl = useIntl()
    const theme = useTheme()
    const addOption = useMemo(() => createAddOption(theme, options, intl), [theme, options, intl])
    return (
      <Dropdown
        {...props}
        ref={ref}
        // With `undefined`, the dropdown would keep a value of its own.
        value={value ?? null}
        onSelectOption={onChange}
        errorText={error}
        filterFunction={searchFilter(props, intl)}
        allowCustomValues={isCreatable || allowCustomValues}
        {...(isCreatable && { specialOptionCreators: [addOption] })}
      />
    )
  }
  return WithFormField
}
