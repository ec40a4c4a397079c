import { useEffect, useEffectEvent } from 'react'
import { openBrowserDialog } from '../dialogs/openBrowserDialog'
import type { DateTimePickerProps } from './types'

/** The local date and time in the format of the browser's fields: "2026-03-08" and "14:30". */
const toFieldValues = (date: Date) => {
  const localTime = new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString()
  return { date: localTime.slice(0, 10), time: localTime.slice(11, 16) }
}

const createField = ({ mode, value, minimumDate, maximumDate }: DateTimePickerProps) => {
  const field = Object.assign(document.createElement('input'), { type: mode, required: true })
  field.value = toFieldValues(value)[mode]
  if (mode === 'date') {
    // Without any limits, the field would also accept a year that is still being typed, such as 20.
    field.min = minimumDate ? toFieldValues(minimumDate).date : '1900-01-01'
    field.max = maximumDate ? toFieldValues(maximumDate).date : '9999-12-31'
  }
  return field
}

/** Lets the person pick a day or a time with the browser's own field, in a dialog that is open while this is mounted. */
export const DateTimePicker = (props: DateTimePickerProps) => {
  const { mode } = props

  // The dialog stays open when the component renders again, and then calls the newest callbacks.
  const setDate = useEffectEvent((date: Date) => props.onSet(date))
  const dismiss = useEffectEvent(() => props.onDismiss())

  const openDialog = useEffectEvent(() => {
    const field = createField(props)
    // The dialog only calls this if the field has a value within its limits.
    const confirm = () => {
      const { date, time } = toFieldValues(props.value)
      setDate(new Date(mode === 'date' ? `${field.value}T${time}` : `${date}T${field.value}`))
    }
    return openBrowserDialog({
      title: props.title,
      field,
      buttons: [
        { text: props.cancelLabel, style: 'cancel', onPress: dismiss },
        { text: props.confirmLabel, onPress: confirm },
      ],
      cancelable: true,
      // For Escape and a press outside of the dialog. The buttons don't call this.
      onDismiss: dismiss,
    })
  })
  useEffect(() => {
    const closeDialog = openDialog()
    return closeDialog
  }, [mode])
  return null
}
