import { useId } from 'react'
import { describedBy } from '../../behaviour/text/fieldAccessibility'
import { Flex, FlexItem } from '../../core/layout'
import { tID } from '../../core/tID'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { ErrorMessage } from '../input/FormWrapper'
import { Pressable, type PressableProps } from '../Pressable'
import { BodyText } from '../text/Text'
import { type ChoiceVariant, Indicator } from './indicators'

interface ChoiceProps extends Omit<PressableProps, 'children'> {
  label?: KitMessage
  variant?: ChoiceVariant
}

interface CardProps extends ChoiceProps {
  /** A second line under the label. */
  description?: KitMessage
}

interface Chosen {
  role: 'checkbox' | 'radio'
  isChosen: boolean
  error?: KitMessage
}

/** What checkboxes and radios, plain or as cards, have in common for screen readers and fingers. */
const usePressProps = ({ role, isChosen, label, description, error }: CardProps & Chosen) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const id = useId()
  const ids = { description: `${id}description`, error: `${id}error` }
  const details = [description, error].map(formatMessageAccessibility).filter(Boolean)
  return {
    ids,
    target: {
      accessibilityRole: role,
      accessibilityLabel: formatMessageAccessibility(label),
      'aria-checked': isChosen,
      // Phones read a hint, browsers the text that is referred to.
      accessibilityHint: details.join(' ') || undefined,
      'aria-describedby': describedBy(!!description && ids.description, !!error && ids.error),
    },
  }
}

const Choice = (props: ChoiceProps & Chosen) => {
  const { role, isChosen, error, label, disabled = false, variant = 'large', testID, ...rest } = props
  const { target, ids } = usePressProps(props)
  const look = { disabled, variant }
  return (
    <Pressable {...target} {...rest} disabled={disabled}>
      <Flex direction="column" gap={1}>
        <Flex align="center" gap={1} testID={tID(testID)}>
          <Indicator {...look} {...{ role, isChosen, testID }} />
          <FlexItem grow={1} shrink={1}>
            <BodyText
              text={label}
              size={variant === 'small' ? 'small' : 'medium'}
              weight="bold"
              color={disabled ? 'gray700' : 'gray900'}
            />
          </FlexItem>
        </Flex>
        {error && <ErrorMessage nativeID={ids.error} text={error} />}
      </Flex>
    </Pressable>
  )
}

const ChoiceCard = (props: CardProps & Chosen) => {
  const {
    role,
    isChosen,
    error,
    label,
    description,
    disabled = false,
    variant = 'large',
    testID,
    ...rest
  } = props
  const { target, ids } = usePressProps(props)
  const isSmall = variant === 'small'
  return (
    <Pressable {...target} {...rest} disabled={disabled}>
      <Flex
        align="center"
        padding={2}
        gap={isSmall ? 1.5 : 2}
        borderWidth="thick"
        borderRadius="D"
        backgroundColor={disabled ? 'gray100' : 'white'}
        borderColor={isChosen && !disabled ? 'blueBase' : 'gray300'}
        testID={tID(testID)}
      >
        <Indicator {...{ disabled, variant, role, isChosen, testID }} />
        <FlexItem grow={1} shrink={1}>
          <BodyText
            text={label}
            size={isSmall ? 'medium' : 'large'}
            weight="bold"
            color={disabled ? 'gray700' : 'gray900'}
          />
          {description && (
            <BodyText
              nativeID={ids.description}
              text={description}
              size={isSmall ? 'small' : 'medium'}
              weight="light"
              color="gray700"
            />
          )}
          {error && <ErrorMessage nativeID={ids.error} text={error} />}
        </FlexItem>
      </Flex>
    </Pressable>
  )
}

interface Checked {
  isChecked?: boolean
  error?: KitMessage
}
interface Selected {
  isSelected?: boolean
}

export const Checkbox = ({ isChecked = false, testID = '', ...rest }: ChoiceProps & Checked) => (
  <Choice {...rest} testID={testID} role="checkbox" isChosen={isChecked} />
)

export const CheckboxButton = ({ isChecked = false, testID = '', ...rest }: CardProps & Checked) => (
  <ChoiceCard {...rest} testID={testID} role="checkbox" isChosen={isChecked} />
)

export const RadioInput = ({ isSelected = false, ...rest }: ChoiceProps & Selected) => (
  <Choice {...rest} role="radio" isChosen={isSelected} />
)

export const RadioInputButton = ({ isSelected = false, ...rest }: CardProps & Selected) => (
  <ChoiceCard {...rest} role="radio" isChosen={isSelected} />
)
