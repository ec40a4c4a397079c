import { Button } from '@zelto/components/buttons/Button'
import { Heading4 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ notice: { alignItems: 'flex-start', gap: 16 } })

interface Props {
  message: MessageDescriptor | string
  tryAgain?: () => void
}

/** Says what staff can't see, because it couldn't be loaded. */
export const NotLoaded = ({ message, tryAgain }: Props) => (
  <View role="alert" style={styles.notice}>
    <Heading4 message={message} />
    {tryAgain && <Button labelMessage={messages.tryAgain} onPress={tryAgain} />}
  </View>
)

const PATIENT = 'Patient Details Could Not Be Retrieved. Please Try Again'

export const PatientNotLoaded = () => <NotLoaded message={PATIENT} />
