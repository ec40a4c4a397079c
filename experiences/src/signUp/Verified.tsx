/*
 * Draws a heading, an icon and a text, centred below each other. It has no props and no button, so
 * moving on is up to whatever renders it.
 */
import { Body, Heading2 } from '@zelto/components/text/textFamily'
import { VerifyMobileSuccessIcon } from '@zelto/icons/handDrawn/enrollment'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'

/**
 * textAlign also centres the lines of a text that wraps.
 */
const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 24 }, text: { textAlign: 'center' } })

/** Confirms that the phone number is verified. */
export const Verified = () => (
  <View style={styles.page}>
    <Heading2 message={messages.numberVerified} style={styles.text} />
    <VerifyMobileSuccessIcon width={120} height={165} />
    <Body message={messages.youMayContinue} style={styles.text} />
  </View>
)
