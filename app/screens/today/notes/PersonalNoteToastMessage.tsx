/*
 * Confirms a saved note in a toast over the page. The parent owns the open state: the timeout and
 * the link both end in `closeToast`, and nothing is kept here.
 */
import { Toast } from '@zelto/components/progress/Toast'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { navigateToDailyHistory } from '../../../navigation/screens'

/**
 * The absolute position keeps the toast from moving the page's content. In the row, the link wraps
 * below the label if both don't fit into 300 points or the narrower toast.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', width: '95%' },
  toast: { padding: 15 },
  row: {
    width: 300,
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { color: Colors.white, fontSize: 20, fontWeight: '300', lineHeight: 20 },
  link: { color: Colors.white, textDecorationLine: 'underline' },
})

interface Props {
  isOpen: boolean
  closeToast: () => void
}

/** A message that appears for two seconds when a note was saved, with a link to the history. */
export const PersonalNoteToastMessage = ({ isOpen, closeToast }: Props) => {
  const text = useMessageText(messages.toastSuccess)
  // Back to `undefined` while closed, so that the same text counts as a new one at the next
  // opening.
  useAnnounced(isOpen ? text : undefined)
  const openHistory = () => {
    // Closed at once, so that the toast doesn't stay for the rest of its two seconds.
    closeToast()
    navigateToDailyHistory()
  }
  return (
    <Toast
      isMobile
      isOpen={isOpen}
      handleClose={closeToast}
      notificationType="info"
      height={50}
      slideEndPosition={10}
      timeoutDuration={2000}
      positionValues={styles.place}
      style={styles.toast}
    >
      <View style={styles.row}>
        <AppText message={messages.toastSuccess} style={styles.label} />
        <AppText message={messages.toastCTA} style={styles.link} onPress={openHistory} />
      </View>
    </Toast>
  )
}
