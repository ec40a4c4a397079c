import { arrowKeys } from '@zelto/platform/arrowKeys'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { ChoiceList, type ChoiceListProps, type FieldOption } from './ChoiceList'
import { RadioInput, type RadioInputProps } from './RadioInput'

export interface RadioInputListProps
  extends ChoiceListProps, Pick<RadioInputProps, 'isButton' | 'size' | 'ref'> {
  /** The value of the checked option. */
  value?: string
  onChange?: (value: string, option: FieldOption) => void
  direction?: 'column' | 'row'
  error?: string
}

/** A labelled list of radio buttons. All properties that aren't named here are passed to each of them. */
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
  ...radioProps
}: RadioInputListProps) => (
  <ChoiceList
    role="radiogroup"
    keyHandlers={arrowKeys('radio')}
    direction={direction}
    labelMessage={labelMessage}
    nameMessage={nameMessage}
    helperText={helperText}
    isLarge={isLarge}
    error={error}
    testID={testID}
    style={style}
  >
    {options.map((option, index) => {
      const tabIndex = radioTabIndex(options, value, index)
      return (
        <RadioInput
          key={option.value}
          {...radioProps}
          // If the question has an error, the form focuses this `ref`. Only one radio can be reached with Tab, so that
          // gets it.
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
