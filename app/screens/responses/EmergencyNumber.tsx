import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'

/** Tells the patient to call 911 in an emergency. For when the programme doesn't reply to an answer about a reading. */
export const EmergencyNumber = () => {
  const text = useMessageText(messages.chatUrgency)
  return (
    <AppText {...useAnnounced(text)} style={{ paddingTop: Space[5] }}>
      {text}
    </AppText>
  )
}
