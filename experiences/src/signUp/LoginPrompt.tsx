/*
 * Draws a question and, beside it, the pressable word that calls onGoToLogIn.
 */
import { TessorRun } from '@zelto/components/text/tessorText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'

/**
 * On a narrow screen the link wraps below the question, and rowGap then separates the two lines.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 4 },
})

interface Props {
  onGoToLogIn: () => void
  /**
   * Comes from the caller because two steps show this prompt, and each needs an id of its own for
   * the link.
   */
  testID: string
}

/** A link to the login, for people who already have an account. */
export const LoginPrompt = ({ onGoToLogIn, testID }: Props) => (
  <View style={styles.line}>
    <BodySpaced message={messages.alreadyHaveApplication} />
    <BodySpaced {...textPress(onGoToLogIn)} testID={testID}>
      <TessorRun color="secondary" weight="semibold">
        {useMessageText(messages.logIn)}
      </TessorRun>
    </BodySpaced>
  </View>
)
