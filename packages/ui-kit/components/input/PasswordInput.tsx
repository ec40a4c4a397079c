import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { Flex } from '../../core/layout'
import { kitMessage } from '../../intl/kitMessage'
import { BoxedInput } from './BoxedInput'
import { FieldButton } from './FieldButton'
import { PasswordRuleList, type PasswordValidation, type PasswordValidationStatus } from './passwordRules'
import { type TextInputProps } from './TextInputBase'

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

/** How far the person has come with the field. */
type Progress = 'untouched' | 'typing' | 'left'

const statusOf = (
  { predicate }: PasswordValidation,
  password: string,
  progress: Progress,
): PasswordValidationStatus => {
  if (progress === 'untouched') return 'unchecked'
  if (predicate(password)) return 'success'
  // While people type a password for the first time, they break most rules without having made a mistake.
  return progress === 'left' ? 'failure' : 'unchecked'
}

interface Props extends Omit<TextInputProps, 'autoComplete' | 'mask' | 'beforeIcon' | 'afterIcon'> {
  /** "password-new" for a password that the person chooses here, "password" for one that they have already. */
  autoComplete?: keyof typeof AUTO_COMPLETE
  /** The rules that are listed under the field. Later changes of this property have no effect. */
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
  textContentType = 'newPassword',
  validations = [],
  value,
  onChangeText,
  onBlur,
  ...field
}: Props) => {
  const [isHidden, setHidden] = useState(true)
  const [progress, setProgress] = useState<Progress>('untouched')
  // Needed only if the caller doesn't pass a `value`. The field keeps its text itself then.
  const [typedText, setTypedText] = useState('')
  const password = value ?? typedText

  const [firstValidations] = useState(validations)
  const rules = firstValidations.map(rule => ({ ...rule, status: statusOf(rule, password, progress) }))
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
          setProgress(current => (current === 'untouched' ? 'typing' : current))
          onChangeText?.(text)
        }}
        onBlur={event => {
          setProgress('left')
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
