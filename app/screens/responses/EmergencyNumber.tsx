import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'
import { ProgrammeText } from './ProgrammeText'

/** Tells the patient to call 911 in an emergency. For when the programme doesn't reply to an answer about a reading. */
export const EmergencyNumber = () => {
  const text = useMessageText(messages.chatUrgency)
  return (
    <View {...useAnnounced(text)} style={{ paddingTop: Space[5] }}>
      <ProgrammeText text={text} />
    </View>
  )
}
