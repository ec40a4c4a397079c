import { type KitMessage } from '../../intl/kitMessage'
import { ChoiceCard, type ChoiceCardProps } from './ChoiceCard'
import { type ChoiceProps, PlainChoice } from './PlainChoice'

interface CheckboxState {
  isChecked?: boolean
  error?: KitMessage
}

interface RadioState {
  isSelected?: boolean
}

/**
 * A checkbox with its label. The caller changes `isChecked` in `onPress`. The box itself has a test id, too: that of the
 * checkbox with "-button" after it, and without a test id only "-button".
 */
export const Checkbox = ({ isChecked = false, testID = '', ...rest }: ChoiceProps & CheckboxState) => (
  <PlainChoice {...rest} testID={testID} role="checkbox" isChosen={isChecked} />
)

/** A checkbox as a card, with room for a description. */
export const CheckboxButton = ({
  isChecked = false,
  testID = '',
  ...rest
}: ChoiceCardProps & CheckboxState) => (
  <ChoiceCard {...rest} testID={testID} role="checkbox" isChosen={isChecked} />
)

/** A radio with its label. The caller changes `isSelected` in `onPress`. */
export const RadioInput = ({ isSelected = false, ...rest }: ChoiceProps & RadioState) => (
  <PlainChoice {...rest} role="radio" isChosen={isSelected} />
)

/** A radio as a card, with room for a description. */
export const RadioInputButton = ({ isSelected = false, ...rest }: ChoiceCardProps & RadioState) => (
  <ChoiceCard {...rest} role="radio" isChosen={isSelected} />
)
