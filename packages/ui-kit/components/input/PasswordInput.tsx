import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { Box, Flex, FlexItem } from '../../core/layout'
import { type ColorToken, type WeightToken } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage, kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText } from '../text/Text'
import { FieldButton } from './FieldButton'
import { BoxedInput, type TextInputProps } from './TextInputBase'

const INVALID_PASSWORD = kitMessage('aEzZb7', 'Invalid password')
const PASSWORD_MUST = kitMessage('3p3i1x', 'Password must:')

/** One thing that a password must have. */
export interface PasswordValidation {
  id: string
  description: KitMessage
  predicate: (text: string) => boolean
}

export type PasswordValidationStatus = 'unchecked' | 'success' | 'failure'

interface StatusLook {
  icon: KitIconName
  weight: WeightToken
  /** Also while the field is disabled. */
  color?: ColorToken
  /** What the icon says, for screen readers. */
  meaning?: MessageDescriptor
}

const STATUS_LOOKS: Record<PasswordValidationStatus, StatusLook> = {
  unchecked: { icon: 'unchecked', weight: 'light' },
  success: { icon: 'checked', weight: 'regular', meaning: messages.requirementMet },
  failure: {
    icon: 'delete-1',
    weight: 'regular',
    color: 'funcRed700',
    meaning: messages.requirementNotMet,
  },
}

interface RuleProps {
  description: KitMessage
  status: PasswordValidationStatus
  disabled: boolean
}

const Rule = ({ description, status, disabled }: RuleProps) => {
  const { icon, weight, color = disabled ? 'gray700' : undefined, meaning } = STATUS_LOOKS[status]
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <Flex gap={1}>
      <Box paddingTop={0.5}>
        <Icon
          name={icon}
          stroke={color}
          width={16}
          height={16}
          accessibilityLabel={formatMessageAccessibility(meaning)}
        />
      </Box>
      <FlexItem shrink={1}>
        <BodyText text={description} color={color} weight={weight} />
      </FlexItem>
    </Flex>
  )
}

// Browsers have their own names for what phones call "password" and "password-new".
const HINTS =
  platformName === 'web'
    ? ({ password: 'current-password', 'password-new': 'new-password' } as const)
    : ({ password: 'password', 'password-new': 'password-new' } as const)

const keyboardFor = (isHidden: boolean) => {
  // The usual keyboard of an iPhone types ’ for ' once the password is shown.
  if (platformName === 'ios') return 'ascii-capable'
  // On Android this keyboard shows the password even if the field hides it.
  return platformName === 'android' && !isHidden ? 'visible-password' : 'default'
}

interface Props extends Omit<TextInputProps, 'autoComplete' | 'mask' | 'beforeIcon' | 'afterIcon'> {
  autoComplete?: keyof typeof HINTS
  /** Listed under the field. Only those of the first render count. */
  validations?: PasswordValidation[]
}

/** A password, hidden until the person wants to see it, with the rules that it must follow. */
export const PasswordInput = ({
  autoComplete = 'password-new',
  disabled = false,
  error,
  passwordRules = '',
  textContentType = 'newPassword',
  validations = [],
  value,
  onChangeText,
  onBlur,
  ...field
}: Props) => {
  const [rules] = useState(validations)
  const [isHidden, setHidden] = useState(true)
  const [typed, setTyped] = useState<string>()
  const [wasLeft, setLeft] = useState(false)

  const statusOf = ({ predicate }: PasswordValidation): PasswordValidationStatus => {
    if (!wasLeft && typed === undefined) return 'unchecked'
    if (predicate(value ?? typed ?? '')) return 'success'
    // While a password is typed for the first time, nothing is wrong with it yet.
    return wasLeft ? 'failure' : 'unchecked'
  }
  const checked = rules.map(rule => ({ ...rule, status: statusOf(rule) }))

  return (
    <Flex direction="column" gap={1}>
      <BoxedInput
        {...field}
        // Without a value the field keeps its text itself.
        {...(value !== undefined && { value })}
        {...{ disabled, passwordRules, textContentType }}
        error={checked.some(({ status }) => status === 'failure') ? INVALID_PASSWORD : error}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete={HINTS[autoComplete]}
        keyboardType={keyboardFor(isHidden)}
        secureTextEntry={isHidden}
        onChangeText={text => {
          setTyped(text)
          onChangeText?.(text)
        }}
        onBlur={event => {
          setLeft(true)
          onBlur?.(event)
        }}
        after={
          <FieldButton
            name={isHidden ? 'view-1' : 'view-off'}
            label={isHidden ? messages.showPassword : messages.hidePassword}
            onPress={() => setHidden(!isHidden)}
          />
        }
      />
      {checked.length > 0 && (
        <Flex direction="column" gap={0.5}>
          <BodyText text={PASSWORD_MUST} color={disabled ? 'gray700' : 'black'} />
          {checked.map(({ id, description, status }) => (
            <Rule key={id} {...{ description, status, disabled }} />
          ))}
        </Flex>
      )}
    </Flex>
  )
}
