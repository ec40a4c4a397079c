import { useMessageText } from '@zelto/components/text/useMessageText'
import { DateTimePicker } from '@zelto/platform/dateTimePicker'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { type DateBounds, changeDate } from './changeDate'

export interface DateSelectorProps extends DateBounds {
  /** With "datetime" the person chooses the day first, and then the time. */
  mode?: 'date' | 'time' | 'datetime'
  value: Date
  /** What is chosen: the title of the picker. */
  title: string
  onSelectDate: (date: Date) => void
  /** Called after `onSelectDate` as well. */
  onCloseSelector: () => void
}

/** Lets the person choose a date in the system's own picker, which is open as long as the component is there. */
export const DateSelector = ({
  mode = 'date',
  value,
  title,
  onSelectDate,
  onCloseSelector,
  ...bounds
}: DateSelectorProps) => {
  const [step, setStep] = useState<'date' | 'time'>(mode === 'time' ? 'time' : 'date')
  /** What the picker begins with: the value, and in the second step of "datetime" with the day that the person has chosen. */
  const [pending, setPending] = useState(() => changeDate(value, {}, bounds))
  const confirmLabel = useMessageText(messages.ok)
  const cancelLabel = useMessageText(messages.cancel)
  const pick = (picked: Date) => {
    const date = changeDate(pending, { [step]: picked }, bounds)
    if (mode === 'datetime' && step === 'date') {
      setPending(date)
      setStep('time')
    } else {
      onSelectDate(date)
      onCloseSelector()
    }
  }
  return (
    <DateTimePicker
      {...bounds}
      {...{ title, confirmLabel, cancelLabel }}
      mode={step}
      value={pending}
      onSet={pick}
      onDismiss={onCloseSelector}
    />
  )
}
