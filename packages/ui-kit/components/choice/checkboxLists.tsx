import { toggleChoice } from '../../behaviour/choices'
import { Checkbox, CheckboxButton } from './Choice'
import {
  ChoiceListFrame,
  type ChoiceListProps,
  type ChoiceOption,
  type ChoiceValue,
  itemTestID,
  type ListDirection,
} from './ChoiceListFrame'

interface CheckboxListProps extends ChoiceListProps {
  /** The values of the checked options. The caller keeps them. */
  values?: ChoiceValue[]
  /** Called with the new list of values, and with the option that was pressed. */
  onChange?: (values: ChoiceValue[], value: ChoiceValue, option: ChoiceOption) => void
  /** The value of an option that can only be chosen alone, such as "none of these". */
  exclusiveWith?: ChoiceValue
}

/** A function that reports the new values after a press on an option. */
export const useHandleChange =
  ({
    values = [],
    exclusiveWith,
    onChange,
  }: Pick<CheckboxListProps, 'values' | 'exclusiveWith' | 'onChange'>) =>
  (option: ChoiceOption) =>
    onChange?.(toggleChoice(values, option.value, exclusiveWith), option.value, option)

interface BaseListProps extends CheckboxListProps, ListDirection {
  Item: typeof CheckboxButton
  hasDescriptions?: boolean
}

const BaseList = ({
  label,
  helperText,
  error,
  required,
  options,
  values = [],
  onChange,
  exclusiveWith,
  flexDirection,
  testID,
  ref,
  Item,
  hasDescriptions = false,
  ...itemProps
}: BaseListProps) => {
  const handleChange = useHandleChange({ values, exclusiveWith, onChange })
  return (
    <ChoiceListFrame items="checkboxes" {...{ label, helperText, error, required, flexDirection, testID }}>
      {options.map((option, index) => (
        <Item
          key={option.value}
          {...itemProps}
          ref={index === 0 ? ref : undefined}
          label={option.label}
          description={hasDescriptions ? option.description : undefined}
          isChecked={values.includes(option.value)}
          onPress={() => handleChange(option)}
          testID={itemTestID(option, testID)}
        />
      ))}
    </ChoiceListFrame>
  )
}

/** A field for any number of options, each with a checkbox. */
export const CheckboxList = (props: CheckboxListProps & ListDirection) => (
  <BaseList {...props} Item={Checkbox} />
)

/** The same with a card for each option, which also shows its description. */
export const CheckboxButtonList = (props: CheckboxListProps) => (
  <BaseList {...props} Item={CheckboxButton} hasDescriptions />
)
