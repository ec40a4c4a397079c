import { Button } from '@zelto/components/buttons/Button'
import { Body, Heading2 } from '@zelto/components/text/textFamily'
import { EmailCheckedIcon } from '@zelto/icons/handDrawn/enrollment'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 24 }, text: { textAlign: 'center' } })

/** The email address is proved. */
export const EmailVerified = ({ onContinue }: { onContinue: () => void }) => (
  <View style={styles.card}>
    <Heading2 message={messages.emailConfirmed} style={styles.text} />
    <EmailCheckedIcon width={120} height={96} />
    <Body message={messages.emailVerified} style={styles.text} />
    <Button
      size="medium"
      intent="secondary"
      labelMessage="Continue"
      onPress={onContinue}
      testID="email-verification-continue-button"
    />
  </View>
)
