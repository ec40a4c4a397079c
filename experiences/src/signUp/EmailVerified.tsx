/*
 * Shows a card with a heading, an icon, a text and one button that calls onContinue. It holds no
 * state and checks nothing itself, so the caller must show it only once the address is confirmed.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Card } from '@zelto/components/cards/Card'
import { Body, Heading2 } from '@zelto/components/text/textFamily'
import { EmailCheckedIcon } from '@zelto/icons/handDrawn/enrollment'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet } from 'react-native'

/**
 * Because of alignSelf the card is as wide as its content, and maxWidth keeps a long text from
 * pushing it past its parent.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', alignSelf: 'center', gap: 24, maxWidth: '100%', padding: 32 },
  text: { textAlign: 'center' },
})

/** Confirms that the email address is verified. */
export const EmailVerified = ({ onContinue }: { onContinue: () => void }) => (
  <Card style={styles.card}>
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
  </Card>
)
