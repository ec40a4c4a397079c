import { DateInput, SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { messages as formMessages } from '@zelto/translations/messages'
import { formatDate, isPastDay, parseDate } from '@zelto/utils/dates'
import { memo } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { useTyping } from './useTyping'

interface Props {
  date?: Date
  setDate: (date: Date | undefined) => void
  /** What stands there while it is no date. */
  typed?: string
  setTyped: (text: string | undefined) => void
}

/** Takes whole dates until today, or none. Anything else stays as it is typed, and is told of once the field is left. */
export const CollectionDateInput = memo(({ date, setDate, typed, setTyped }: Props) => {
  const { isTyping, focusEvents } = useTyping()
  const change = (text: string) => {
    const isDone = !text || isPastDay(text, SHOWN_DATE)
    setTyped(isDone ? undefined : text)
    if (isDone) setDate(text ? parseDate(text, SHOWN_DATE, new Date()) : undefined)
  }
  return (
    <DateInput
      labelMessage={messages.collectionDate}
      value={typed ?? (date ? formatDate(date, SHOWN_DATE) : '')}
      errorMessage={typed && !isTyping ? formMessages.invalidDate : undefined}
      onChangeText={change}
      {...focusEvents}
    />
  )
})
