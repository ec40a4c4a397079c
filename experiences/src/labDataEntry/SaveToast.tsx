/*
 * Renders a message and optional error details in a toast, and leaves it to the parent to hold the
 * content and to clear it.
 */
import { Toast } from '@zelto/components/progress/Toast'
import { Body } from '@zelto/components/text/textFamily'
import { StyleSheet } from 'react-native'
import { type ToastContent } from './ToastContent'

const TIMEOUT_MS = 2000

const styles = StyleSheet.create({
  place: { left: 10, maxWidth: '90%' },
  box: { padding: 15 },
  text: { color: 'white', fontWeight: '700', textAlign: 'center' },
})

interface Props {
  /**
   * The toast counts as open until this is undefined again, so `close` has to clear it.
   */
  content?: ToastContent
  close: () => void
}

/** Shows for two seconds whether a report was saved, or which errors prevent that. */
export const SaveToast = ({ content, close }: Props) => (
  <Toast
    isOpen={!!content}
    handleClose={close}
    notificationType={content?.type}
    height={50}
    slideEndPosition={10}
    timeoutDuration={TIMEOUT_MS}
    positionValues={styles.place}
    style={styles.box}
  >
    <Body style={styles.text} message={content?.message} />
    {!!content?.errorDetails && <Body style={styles.text}>{content.errorDetails}</Body>}
  </Toast>
)
