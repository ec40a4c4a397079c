import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { useRef } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import RevealablePasswordInput from '../../components/inputs/RevealablePasswordInput'
import SpacedStack from '../../components/layout/SpacedStack'

/** Tells iOS which passwords it may suggest. They match `validatePassword`. */
const NEW_PASSWORD_RULES_IOS =
  'minlength: 8; required: lower; required: upper; required: digit; required: [!#$%&*?@];'

const newPassword = { autoComplete: 'new-password', textContentType: 'newPassword' } as const

const styles = StyleSheet.create({ locked: { backgroundColor: Colors.carbonGray200 } })

interface Props {
  password: string
  confirmation: string
  setPassword: (text: string) => void
  setConfirmation: (text: string) => void
  /** Whether the fields can only be read. */
  isLocked?: boolean
}

/** The two fields for a new password, which has to be typed twice. */
export const CreatePasswordForm = ({
  password,
  confirmation,
  setPassword,
  setConfirmation,
  isLocked = false,
}: Props) => {
  const confirmationInput = useRef<TextInput>(null)
  const field = { ...newPassword, editable: !isLocked, style: isLocked && styles.locked }
  return (
    <SpacedStack>
      <RevealablePasswordInput
        {...field}
        labelMessage={messages.newPassword}
        passwordRules={NEW_PASSWORD_RULES_IOS}
        value={password}
        onChangeText={setPassword}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <RevealablePasswordInput
        {...field}
        labelMessage={messages.confirmPassword}
        withRef={confirmationInput}
        value={confirmation}
        onChangeText={setConfirmation}
        returnKeyType="done"
      />
    </SpacedStack>
  )
}
