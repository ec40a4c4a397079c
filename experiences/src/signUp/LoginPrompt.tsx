import { TessorRun } from '@zelto/components/text/tessorText'
import { Body } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'

interface Props {
  onGoToLogIn: () => void
  testID: string
}

/** For people who have an account already. */
export const LoginPrompt = ({ onGoToLogIn, testID }: Props) => (
  <Body message={messages.alreadyHaveApplication}>
    {' '}
    <TessorRun {...textPress(onGoToLogIn)} color="secondary" weight="semibold" testID={testID}>
      {useMessageText(messages.logIn)}
    </TessorRun>
  </Body>
)
