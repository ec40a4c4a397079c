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
  // The wheels report every turn.
  const [date, setDate] = useState(value)
  return (
    <View style={styles.window}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <NativePicker
        {...picker}
        value={date}
        onValueChange={(_, turnedTo) => setDate(turnedTo)}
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

/** The system's wheels in a window with two buttons. */
export const IosPicker = (props: DateTimePickerProps) => (
  <Modal
    transparent
    animationType="fade"
    // Without it the phone turns upright for the window.
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={props.onDismiss}
  >
    <View style={styles.backdrop}>
      <Wheels key={props.mode} {...props} />
    </View>
  </Modal>
)
