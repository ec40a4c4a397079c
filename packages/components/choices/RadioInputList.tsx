import { arrowKeys } from '@zelto/platform/arrowKeys'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { ChoiceList, type ChoiceListProps, type FieldOption } from './ChoiceList'
import { RadioInput, type RadioInputProps } from './RadioInput'

/** What isn't named here goes to every radio. */
export interface RadioInputListProps
  extends ChoiceListProps, Pick<RadioInputProps, 'isButton' | 'size' | 'ref'> {
  value?: string
  onChange?: (value: string, option: FieldOption) => void
  direction?: 'column' | 'row'
  error?: string
}

export const RadioInputList = ({
  labelMessage,
  nameMessage,
  helperText,
  isLarge,
  options,
  value,
  onChange,
  direction = 'column',
  error,
  style,
  testID,
  ref,
  ...radio
}: RadioInputListProps) => (
  <ChoiceList
    role="radiogroup"
    keys={arrowKeys('radio')}
    {...{ direction, error, labelMessage, nameMessage, helperText, isLarge, style, testID }}
  >
    {options.map((option, index) => {
      const tabIndex = radioTabIndex(options, value, index)
      return (
        <RadioInput
          key={option.value}
          {...radio}
          ref={tabIndex === 0 ? ref : undefined}
          tabIndex={tabIndex}
          isChecked={option.value === value}
          icon={option.icon}
          labelMessage={option.label}
          descriptionMessage={option.description}
          onPress={() => onChange?.(option.value, option)}
          testID={`${testID ?? ''}-value-${option.value}`}
        />
      )
    })}
  </ChoiceList>
)
