import NativePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { Button, Modal, StyleSheet, Text, View } from 'react-native'
import type { DateTimePickerProps } from './types'

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: '#0006' },
  window: { width: '90%', maxWidth: 360, paddingVertical: 16, borderRadius: 14, backgroundColor: 'white' },
  title: { paddingHorizontal: 16, fontSize: 17, fontWeight: '600', textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
})

const Wheels = ({
  title,
  value,
  confirmLabel,
  cancelLabel,
  onSet,
  onDismiss,
  ...picker
}: DateTimePickerProps) => {
  // The wheels report each turn. Only the confirming button passes the date on.
  const [date, setDate] = useState(value)
  return (
    <View style={styles.window}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <NativePicker
        {...picker}
        value={date}
        onValueChange={(_, newDate) => setDate(newDate)}
        display="spinner"
        themeVariant="light"
      />
      <View style={styles.buttons}>
        <Button title={cancelLabel} onPress={onDismiss} />
        <Button title={confirmLabel} onPress={() => onSet(date)} />
      </View>
    </View>
  )
}

/** Shows the wheels of iOS in a modal with two buttons, as long as the component is mounted. */
export const IosPicker = (props: DateTimePickerProps) => (
  <Modal
    transparent
    animationType="fade"
    // By default an iPhone would show the modal only in portrait, and turn the app for it.
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={props.onDismiss}
  >
    <View style={styles.backdrop}>
      {/* With the key, another mode starts with the value of the properties again. */}
      <Wheels key={props.mode} {...props} />
    </View>
  </Modal>
)
