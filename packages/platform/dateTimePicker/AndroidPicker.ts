import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import type { DateTimePickerProps } from './types'

/** Shows Android's own dialog with a calendar or a clock, as long as the component is mounted. */
export const AndroidPicker = (props: DateTimePickerProps) => {
  const { mode } = props

  const answer = useEffectEvent((date?: Date) => (date ? props.onSet(date) : props.onDismiss()))

  const openDialog = useEffectEvent((onAnswer: (date?: Date) => void) => {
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
      // The dialog can't open while the app has no window on the screen.
      onError: () => onAnswer(),
    })
  })
  useEffect(() => {
    let isMounted = true
    // `dismiss` in the cleanup makes Android call `onDismiss`, although the person hasn't answered.
    openDialog(date => isMounted && answer(date))
    return () => {
      isMounted = false
      DateTimePickerAndroid.dismiss(mode).catch(() => {})
    }
  }, [mode])
  return null
}
