import { BodySmall } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ text: { marginVertical: 5, textAlign: 'center' } })

/** Says whom to call in an emergency: the questions may be about thoughts of death. */
export const Urgency = () => <BodySmall message={messages.chatUrgency} style={styles.text} />
