import { Flex, FlexItem } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { ErrorMessage } from '../input/FormWrapper'
import { Pressable } from '../Pressable'
import { BodyText } from '../text/Text'
import { Indicator } from './indicators'
import { type ChoiceProps, type ChoiceState } from './PlainChoice'
import { useChoiceAccessibility } from './useChoiceAccessibility'

export interface ChoiceCardProps extends ChoiceProps {
  /** A second line under the label. */
  description?: KitMessage
}

/** A checkbox or a radio as a card: the mark, and beside it the label, the description and the error. */
export const ChoiceCard = ({
  role,
  isChosen,
  error,
  label,
  description,
  disabled = false,
  variant = 'large',
  testID,
  ...rest
}: ChoiceCardProps & ChoiceState) => {
  const { accessibilityProps, descriptionId, errorId } = useChoiceAccessibility({
    role,
    isChosen,
    label,
    description,
    error,
  })
  const isSmall = variant === 'small'
  return (
    <Pressable {...accessibilityProps} {...rest} disabled={disabled}>
      <Flex
        align="center"
        padding={2}
        gap={isSmall ? 1.5 : 2}
        borderWidth="thick"
        borderRadius="C"
        backgroundColor={disabled ? 'gray100' : 'white'}
        borderColor={isChosen && !disabled ? 'blueBase' : 'gray300'}
        testID={testID}
      >
        {/* The indicator adds "-button" to the test id, so that no two elements have the same one. */}
        <Indicator {...{ role, isChosen, disabled, variant, testID }} />
        <FlexItem grow={1} shrink={1}>
          <BodyText
            text={label}
            size={isSmall ? 'medium' : 'large'}
            weight="bold"
            color={disabled ? 'gray700' : 'gray900'}
          />
          {description && (
            <BodyText
              nativeID={descriptionId}
              text={description}
              size={isSmall ? 'small' : 'medium'}
              weight="light"
              color="gray700"
            />
          )}
          {error && <ErrorMessage nativeID={errorId} text={error} />}
        </FlexItem>
      </Flex>
    </Pressable>
  )
}
