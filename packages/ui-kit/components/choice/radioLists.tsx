import { radioTabIndex } from '../../behaviour/choices'
import { RadioInput, RadioInputButton } from './Choice'
import {
  ChoiceListFrame,
  type ChoiceListProps,
  type ChoiceOption,
  type ChoiceValue,
  itemTestID,
  type ListDirection,
} from './ChoiceListFrame'

interface RadioListProps extends ChoiceListProps {
  /** The value of the selected option. The caller keeps it. */
  value?: ChoiceValue
  /** Called at each press on an option, also on the selected one. */
  onChange?: (value: ChoiceValue, option: ChoiceOption) => void
}

interface BaseListProps extends RadioListProps, ListDirection {
  Item: typeof RadioInputButton
  hasDescriptions?: boolean
}

const BaseList = ({
  label,
  helperText,
  error,
  required,
  options,
  value,
  onChange,
  flexDirection,
  testID,
  ref,
  Item,
  hasDescriptions = false,
  ...itemProps
}: BaseListProps) => (
  <ChoiceListFrame
    items="radios"
    gap={flexDirection === 'row' ? 2 : 1}
    {...{ label, helperText, error, required, flexDirection, testID }}
  >
    {options.map((option, index) => {
      const tabIndex = radioTabIndex(options, value, index)
      return (
        <Item
          key={option.value}
          {...itemProps}
          ref={tabIndex === 0 ? ref : undefined}
          label={option.label}
          description={hasDescriptions ? option.description : undefined}
          isSelected={option.value === value}
          tabIndex={tabIndex}
          onPress={() => onChange?.(option.value, option)}
          testID={itemTestID(option, testID)}
        />
      )
    })}
  </ChoiceListFrame>
)

/** A field for one of several options, each with a radio. */
export const RadioInputList = (props: RadioListProps & ListDirection) => (
  <BaseList {...props} Item={RadioInput} />
)

/** The same with a card for each option, which also shows its description. */
export const RadioInputButtonList = (props: RadioListProps) => (
  <BaseList {...props} Item={RadioInputButton} hasDescriptions />
)
