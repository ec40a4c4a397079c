import { Flex, FlexItem } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { ErrorMessage } from '../input/FormWrapper'
import { Pressable, type PressableProps } from '../Pressable'
import { BodyText } from '../text/Text'
import { type ChoiceVariant, Indicator } from './indicators'
import { useChoiceAccessibility } from './useChoiceAccessibility'

export interface ChoiceProps extends Omit<PressableProps, 'children'> {
  label?: KitMessage
  variant?: ChoiceVariant
}

/** What a checkbox and a radio have in common, however their caller names it. */
export interface ChoiceState {
  role: 'checkbox' | 'radio'
  isChosen: boolean
  /** Only checkboxes have an error of their own. */
  error?: KitMessage
}

/** A checkbox or a radio: its mark, the label beside it, and an error below. */
export const PlainChoice = ({
  role,
  isChosen,
  error,
  label,
  disabled = false,
  variant = 'large',
  testID,
  ...rest
}: ChoiceProps & ChoiceState) => {
  const { accessibilityProps, errorId } = useChoiceAccessibility({ role, isChosen, label, error })
  return (
    <Pressable {...accessibilityProps} {...rest} disabled={disabled}>
      <Flex direction="column" gap={1}>
        <Flex align="center" gap={1} testID={testID}>
          <Indicator {...{ role, isChosen, disabled, variant, testID }} />
          <FlexItem grow={1} shrink={1}>
            <BodyText
              text={label}
              size={variant === 'small' ? 'small' : 'medium'}
              weight="bold"
              color={disabled ? 'gray700' : 'gray900'}
            />
          </FlexItem>
        </Flex>
        {error && <ErrorMessage nativeID={errorId} text={error} />}
      </Flex>
    </Pressable>
  )
}
