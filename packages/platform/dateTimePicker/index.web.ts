import { useEffect, useEffectEvent } from 'react'
import { openBrowserDialog } from '../dialogs/openBrowserDialog'
import type { DateTimePickerProps } from './types'

/** The local day and time as the browser's fields write them: "2026-03-08" and "14:30". */
const partsOf = (date: Date) => {
  const local = new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString()
  return { date: local.slice(0, 10), time: local.slice(11, 16) }
}

const createField = ({ mode, value, minimumDate, maximumDate }: DateTimePickerProps) => {
  const field = Object.assign(document.createElement('input'), { type: mode, required: true })
  if (mode === 'date') {
    // Never without limits: a half-typed year is a year as well, such as 20.
    field.min = minimumDate ? partsOf(minimumDate).date : '1900-01-01'
    field.max = maximumDate ? partsOf(maximumDate).date : '9999-12-31'
  }
  field.value = partsOf(value)[mode]
  return field
}

/** The browser's own field in a dialog, which is open as long as the component is there. */
export const DateTimePicker = (props: DateTimePickerProps) => {
  const { mode } = props
  const answer = useEffectEvent((date?: Date) => (date ? props.onSet(date) : props.onDismiss()))
  const open = useEffectEvent(() => {
    const field = createField(props)
    const confirm = () => {
      const { date, time } = partsOf(props.value)
      answer(new Date(mode === 'date' ? `${field.value}T${time}` : `${date}T${field.value}`))
    }
    return openBrowserDialog({
      title: props.title,
      field,
      buttons: [
        { text: props.cancelLabel, style: 'cancel', onPress: () => answer() },
        { text: props.confirmLabel, onPress: confirm },
      ],
      cancelable: true,
      onDismiss: () => answer(),
    })
  })
  useEffect(() => {
    const close = open()
    return () => close()
  }, [mode])
  return null
}
