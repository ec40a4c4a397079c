import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import type { DateTimePickerProps } from './types'

/** The system's dialog with a calendar or a clock, which is open as long as the component is there. */
export const AndroidPicker = (props: DateTimePickerProps) => {
  const { mode } = props
  const answer = useEffectEvent((date?: Date) => (date ? props.onSet(date) : props.onDismiss()))
  const open = useEffectEvent((onAnswer: (date?: Date) => void) => {
    const { value, minimumDate, maximumDate, confirmLabel, cancelLabel } = props
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate,
      maximumDate,
      positiveButton: { label: confirmLabel },
      negativeButton: { label: cancelLabel },
      onValueChange: (_, date) => onAnswer(date),
      onDismiss: () => onAnswer(),
      // Without an activity there is no dialog.
      onError: () => onAnswer(),
    })
  })
  useEffect(() => {
    let isOpen = true
    open(date => isOpen && answer(date))
    return () => {
      isOpen = false
      DateTimePickerAndroid.dismiss(mode).catch(() => {})
    }
  }, [mode])
  return null
}
