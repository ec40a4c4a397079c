import { messages } from '@zelto/translations/messages'
import { useRef } from 'react'
import { type TextInput } from 'react-native'
import RevealablePasswordInput from '../../components/inputs/RevealablePasswordInput'
import SpacedStack from '../../components/layout/SpacedStack'

/** From this iOS suggests a strong password. */
const NEW_PASSWORD_RULES_IOS =
  'minlength: 8; required: lower; required: upper; required: digit; required: [!#$%&*?@];'

const newPassword = { autoComplete: 'new-password', textContentType: 'newPassword' } as const

interface Props {
  password: string
  confirmation: string
  setPassword: (text: string) => void
  setConfirmation: (text: string) => void
}

/** The two fields in which a new password is typed. */
export const CreatePasswordForm = ({ password, confirmation, setPassword, setConfirmation }: Props) => {
  const confirmationInput = useRef<TextInput>(null)
  return (
    <SpacedStack>
      <RevealablePasswordInput
        {...newPassword}
        labelMessage={messages.newPassword}
        passwordRules={NEW_PASSWORD_RULES_IOS}
        value={password}
        onChangeText={setPassword}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <RevealablePasswordInput
        {...newPassword}
        labelMessage={messages.confirmPassword}
        withRef={confirmationInput}
        value={confirmation}
        onChangeText={setConfirmation}
        returnKeyType="done"
      />
    </SpacedStack>
  )
}
