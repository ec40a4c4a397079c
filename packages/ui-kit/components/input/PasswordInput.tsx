import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { Flex } from '../../core/layout'
import { kitMessage } from '../../intl/kitMessage'
import { BoxedInput } from './BoxedInput'
import { FieldButton } from './FieldButton'
import { PasswordRuleList } from './PasswordRuleList'
import { type TextInputProps } from './TextInputBase'
import { type PasswordValidation, usePasswordRules } from './usePasswordRules'

const INVALID_PASSWORD = kitMessage('aEzZb7', 'Invalid password')

/** What phones and browsers call the two kinds of passwords that they can fill in. */
const AUTO_COMPLETE =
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
  /** "password-new" for a password that the person chooses here, "password" for one that they have already. */
  autoComplete?: keyof typeof AUTO_COMPLETE
  /** The rules by which iPhones make up a password, in Apple's format. */
  passwordRules?: string
  /** The rules that are listed under the field. They have to be complete at the first render: later changes have no effect. */
  validations?: PasswordValidation[]
}

/**
 * A field for a password, which is hidden until the person presses the button in the field. Once they have left the
 * field, a broken rule shows as the error "Invalid password".
 */
export const PasswordInput = ({
  autoComplete = 'password-new',
  disabled = false,
  error,
  passwordRules = '',
  // An iPhone goes by this property, not by `autoComplete`. For "newPassword" it makes up a new password.
  textContentType = autoComplete === 'password' ? 'password' : 'newPassword',
  validations = [],
  value,
  onChangeText,
  onBlur,
  ...field
}: Props) => {
  const [isHidden, setHidden] = useState(true)
  // The text input keeps its text by itself if the caller passes no `value`. Then the rules need this copy of it.
  const [typedText, setTypedText] = useState('')
  const { rules, onType, onLeave } = usePasswordRules(validations, value ?? typedText)
  const isInvalid = rules.some(({ status }) => status === 'failure')

  return (
    <Flex direction="column" gap={1}>
      <BoxedInput
        {...field}
        {...{ value, disabled, passwordRules, textContentType }}
        error={isInvalid ? INVALID_PASSWORD : error}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete={AUTO_COMPLETE[autoComplete]}
        keyboardType={keyboardFor(isHidden)}
        secureTextEntry={isHidden}
        onChangeText={text => {
          setTypedText(text)
          onType()
          onChangeText?.(text)
        }}
        onBlur={event => {
          onLeave()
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
      {rules.length > 0 && <PasswordRuleList rules={rules} disabled={disabled} />}
    </Flex>
  )
}
