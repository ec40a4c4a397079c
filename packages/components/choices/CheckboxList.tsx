import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { Checkbox, type CheckboxProps } from './Checkbox'
import { ChoiceList, type ChoiceListProps } from './ChoiceList'

/** What isn't named here goes to every checkbox. */
export interface CheckboxListProps extends ChoiceListProps, Pick<CheckboxProps, 'isButton' | 'ref'> {
  value?: string[]
  onChange?: (values: string[]) => void
  listDirection?: 'column' | 'row'
  /** The value that stands only alone: "none of these". */
  exclusiveWith?: string
  errorText?: ZeltoIntlMessage
}

/** Anything but a list counts as an empty one. */
export const listOf = (value: unknown): string[] => (Array.isArray(value) ? value : [])

export const CheckboxList = ({
  labelMessage,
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
  ...checkbox
}: CheckboxListProps) => {
  const values = listOf(value)
  return (
    <ChoiceList
      role="group"
      direction={listDirection}
      error={errorText}
      {...{ labelMessage, helperText, isLarge, style, testID }}
    >
      {options.map((option, index) => (
        <Checkbox
          key={option.value}
          {...checkbox}
          ref={index === 0 ? ref : undefined}
          isChecked={values.includes(option.value)}
          labelMessage={option.label}
          descriptionMessage={option.description}
          onPress={() => onChange?.(toggleChoice(values, option.value, exclusiveWith || undefined))}
          testID={`${testID ?? ''}-value-${option.value}`}
        />
      ))}
    </ChoiceList>
  )
}
