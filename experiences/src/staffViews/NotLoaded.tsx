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

/** An error in place of something that couldn't be loaded. With `tryAgain` it has a button. */
export const NotLoaded = ({ message, tryAgain }: Props) => (
  <View role="alert" style={styles.notice}>
    <Heading4 message={message} />
    {tryAgain && <Button intent="secondary" labelMessage={messages.tryAgain} onPress={tryAgain} />}
  </View>
)

const PATIENT_NOT_LOADED = 'Patient Details Could Not Be Retrieved. Please Try Again'

/** The error in place of a patient's facts. */
export const PatientNotLoaded = () => <NotLoaded message={PATIENT_NOT_LOADED} />
