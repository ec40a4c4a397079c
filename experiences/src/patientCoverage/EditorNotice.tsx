import { Button } from '@zelto/components/buttons/Button'
import { Toast } from '@zelto/components/progress/Toast'
import { Body } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { type Notice } from './useNotice'

const TIMEOUT_MS = 200_000

const styles = StyleSheet.create({
  place: { left: 10, maxWidth: '90%' },
  box: { padding: 15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 15 },
  text: { flexShrink: 1, color: 'white', fontWeight: '700', textAlign: 'center' },
})

/** Shows the error notice of the coverage editor in the bottom left corner of the page. */
export const EditorNotice = ({ notice: { shown, close } }: { notice: Notice }) => {
  if (!shown) return null
  const { message, count, tryAgain } = shown
  return (
    <Toast
      // With a key of its own, each notice stays for the whole time and is announced by screen readers.
      key={count}
      isOpen
      handleClose={close}
      notificationType="error"
      height={50}
      slideEndPosition={10}
      timeoutDuration={TIMEOUT_MS}
      positionValues={styles.place}
      style={styles.box}
    >
      <View style={styles.row}>
        <Body style={styles.text} message={message} />
        {tryAgain && (
          <Button
            size="small"
            intent="none"
            labelMessage={messages.tryAgain}
            onPress={() => {
              close()
              tryAgain()
            }}
          />
        )}
      </View>
    </Toast>
  )
}
