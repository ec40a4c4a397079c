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

/** A `BasicDropdown` with its error below. `style` is for both together. */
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

const FaceWithError = ({ style, ...dropdown }: ComponentProps<typeof DropdownWithError>) => (
  <DropdownWithError {...dropdown} faceStyle={style} />
)

type LabelProps = Pick<LabeledFieldProps, 'labelMessage' | 'helperText' | 'spacerSize' | 'isLarge'> & {
  /** For the dropdown with its label. */
  style?: StyleProp<ViewStyle>
}

const labelled = <Props extends { title?: ZeltoIntlMessage }>(
  Dropdown: ComponentType<Props>,
  isLargeByDefault?: boolean,
) => {
  const Labelled = ({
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
  return Labelled
}

type HeldByForm = 'value' | 'initialValue' | 'onSelectOption' | 'errorText' | 'ref'

interface FieldProps {
  /** The form's field that holds the value. */
  fieldName: string
  /** Typing lists only the options whose label contains the text. */
  searchable?: boolean
  filterFunction?: OptionFilter
}

/** A creatable dropdown offers to add the typed text, and shows a text that was added before. */
const bound = <Props extends { options: readonly DropdownOption[] }>(
  Dropdown: ComponentType<Props>,
  isCreatable = false,
) => {
  const Bound = ({
    fieldName,
    searchable,
    filterFunction,
    ...dropdown
  }: Omit<Props, HeldByForm | 'allowCustomValues' | keyof FieldProps> & FieldProps) => {
    const { value, onChange, error, ref } = useField(fieldName)
    const intl = useIntl()
    const theme = useTheme()
    const { options } = dropdown as unknown as Props
    const addOption = useMemo(() => createAddOption(theme, options, intl), [theme, options, intl])
    const binding = {
      value,
      ref,
      allowCustomValues: isCreatable,
      onSelectOption: onChange,
      errorText: error,
      filterFunction: (option: DropdownOption, text: string) =>
        searchFilter(option, intl, text, searchable, filterFunction),
      ...(isCreatable && { specialOptionCreators: [addOption] }),
    }
    return <Dropdown {...(dropdown as unknown as Props)} {...binding} />
  }
  return Bound
}

export const LabeledBasicDropdown = labelled(DropdownWithError)
export const BasicDropdownField = bound(DropdownWithError)
export const CreatableDropdownField = bound(FaceWithError, true)
export const LabeledBasicDropdownField = bound(LabeledBasicDropdown)
export const LabeledCreatableDropdownField = bound(LabeledBasicDropdown, true)

export const LabeledDropdownSelect = labelled(DropdownSelect, true)
export const DropdownSelectField = bound(DropdownSelect)
export const LabeledDropdownSelectField = bound(LabeledDropdownSelect)
