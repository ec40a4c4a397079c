import { Toast } from '@zelto/components/progress/Toast'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet } from 'react-native'

const HEIGHT = 50
const TOP = 10
const DURATION_MS = 200_000

const styles = StyleSheet.create({
  // Without a height, the toast would reach down to the edge from which it slides in, and cover the page.
  position: { top: TOP, height: HEIGHT, left: 16, right: 16, maxWidth: 480, marginHorizontal: 'auto' },
  // The text may need more than one line.
  box: { minHeight: HEIGHT, paddingLeft: 16, paddingVertical: 4 },
  text: { textAlign: 'center' },
})

interface Props {
  message: MessageDescriptor
  onClose: () => void
}

/** An error message at the top of the page. Closes after a while, or when the person closes it. */
export const Notice = ({ message, onClose }: Props) => (
  <Toast
    isOpen
    handleClose={onClose}
    notificationType="error"
    timeoutDuration={DURATION_MS}
    height={HEIGHT}
    slideEndPosition={TOP}
    positionValues={styles.position}
    style={styles.box}
  >
    <TessorBody size="small" color="white" lineHeightMultiplier={1.25} style={styles.text}>
      {useMessageText(message)}
    </TessorBody>
  </Toast>
)
