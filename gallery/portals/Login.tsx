import { Button } from '@zelto/components/buttons/Button'
import { Body, ErrorText, Heading2 } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { View } from 'react-native'

interface Props {
  /** Who can log in here, by their accounts. */
  accounts: string[]
  /** Rejects if the login isn't accepted. */
  onLogIn: (account: string) => Promise<void>
}

/** Takes the place of a portal's login: a press on a sample person is enough. */
export const Login = ({ accounts, onLogIn }: Props) => {
  const [current, setCurrent] = useState('')
  const [hasFailed, setFailed] = useState(false)
  const logIn = async (account: string) => {
    if (current) return
    setCurrent(account)
    setFailed(false)
    try {
      await onLogIn(account)
    } catch {
      setFailed(true)
    } finally {
      setCurrent('')
    }
  }
  return (
    <View style={{ width: '100%', maxWidth: 450, marginHorizontal: 'auto', gap: 12, padding: 16 }}>
      <Heading2>Log in</Heading2>
      <Body>Choose who you are:</Body>
      {accounts.map(account => (
        <Button
          key={account}
          intent="secondary"
          appearance="outline"
          width="wide"
          loading={current === account}
          labelMessage={account}
          onPress={() => void logIn(account)}
        />
      ))}
      {hasFailed && <ErrorText message={messages.apiError} />}
    </View>
  )
}
