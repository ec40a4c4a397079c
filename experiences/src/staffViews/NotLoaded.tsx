import { Heading4 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { View } from 'react-native'

/** Says what staff can't see, because it couldn't be loaded. */
export const NotLoaded = ({ message }: { message: MessageDescriptor | string }) => (
  <View role="alert">
    <Heading4 message={message} />
  </View>
)

const PATIENT = 'Patient Details Could Not Be Retrieved. Please Try Again'

export const PatientNotLoaded = () => <NotLoaded message={PATIENT} />
