/*
 * Shows the conditions for adding a card as a column of short texts, two of them with bullets.
 * `PaymentTerms` pairs each message with the links for its tags, and `Text` translates the message
 * with these values and draws it.
 */
import { TessorBody, TessorRun } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CircleIcon } from '@zelto/icons/handDrawn/marks'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PRIVACY_POLICY_URL } from '@zelto/utils/publicWebsite'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { linkTo, linkToSupport } from '../linkTo'
import { detailedPaymentTerms, termsOfUse } from './paymentPages'

const styles = StyleSheet.create({
  bulletPoint: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  // Places the bullet at half the height of the first line.
  bullet: { paddingTop: 8 },
  text: { flexShrink: 1 },
})

/**
 * The children come before the message in the same paragraph, which lets a bold sentence lead into
 * regular text. The style lets a long text shrink and wrap beside its bullet.
 */
const Text = ({ message, children }: { message: ZeltoIntlMessage; children?: ReactNode }) => (
  <TessorBody size="small" lineHeightMultiplier={1.5} style={styles.text}>
    {children}
    {useMessageText(message)}
  </TessorBody>
)

const BulletPoint = ({ message }: { message: ZeltoIntlMessage }) => (
  <View style={styles.bulletPoint}>
    <View style={styles.bullet}>
      <CircleIcon width={7} height={7} />
    </View>
    <Text message={message} />
  </View>
)

/** What a person agrees to by adding a credit card. In the messages, the tags <t>, <p> and <l> mark the texts of the links. */
export const PaymentTerms = () => {
  // The space at the end separates the bold sentence from the message that follows it, since
  // `Text` puts nothing between them.
  const noRefunds = `${useMessageText(messages.noRefundsForPartialMonths)} `
  const supportEmailLink = linkToSupport
  const termsAndPrivacy = { t: linkTo(termsOfUse()), p: linkTo(PRIVACY_POLICY_URL) }
  // The keys have to equal the names that the message uses, so renaming one here means changing
  // the translations too.
  const details = { supportEmailLink, l: linkTo(detailedPaymentTerms()) }
  return (
    <>
      <Text message={messages.agreeToBeCharged} />
      <BulletPoint message={{ message: messages.agreeTerms, values: termsAndPrivacy }} />
      <BulletPoint message={messages.authorizeZelto} />
      <Text message={{ message: messages.toCancel, values: { supportEmailLink } }}>
        <TessorRun weight="bold">{noRefunds}</TessorRun>
      </Text>
      <Text message={{ message: messages.bySubmitting, values: details }} />
    </>
  )
}
