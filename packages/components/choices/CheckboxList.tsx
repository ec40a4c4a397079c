import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { Checkbox, type CheckboxProps } from './Checkbox'
import { ChoiceList, type ChoiceListProps } from './ChoiceList'

export interface CheckboxListProps extends ChoiceListProps, Pick<CheckboxProps, 'isButton' | 'ref'> {
  /** The values of the checked options. */
  value?: string[]
  onChange?: (values: string[]) => void
  listDirection?: 'column' | 'row'
  /** The value of an option such as "None of these". Checking it unchecks all others, and the other way round. */
  exclusiveWith?: string
  errorText?: ZeltoIntlMessage
}

/** For the values of form fields, which may be empty or of another type at first: everything but a list becomes an empty list. */
export const toList = (value: unknown): string[] => (Array.isArray(value) ? value : [])

/** A labelled list of checkboxes. All properties that aren't named here are passed to each checkbox. */
export const CheckboxList = ({
  labelMessage,
  nameMessage,
  helperText,
  isLarge,
  options,
  value,
  onChange,
  listDirection = 'column',
  exclusiveWith,
  errorText,
  style,
  testID,
  ref,
  ...checkboxProps
}: CheckboxListProps) => {
  const checkedValues = toList(value)
  return (
    <ChoiceList
      role="group"
      direction={listDirection}
      labelMessage={labelMessage}
      nameMessage={nameMessage}
      helperText={helperText}
      isLarge={isLarge}
      error={errorText}
      testID={testID}
      style={style}
    >
      {options.map((option, index) => (
        <Checkbox
          key={option.value}
          {...checkboxProps}
          ref={index === 0 ? ref : undefined}
          isChecked={checkedValues.includes(option.value)}
          labelMessage={option.label}
          descriptionMessage={option.description}
          onPress={() => onChange?.(toggleChoice(checkedValues, option.value, exclusiveWith || undefined))}
          testID={`${testID ?? ''}-value-${option.value}`}
        />
      ))}
    </ChoiceList>
  )
}
