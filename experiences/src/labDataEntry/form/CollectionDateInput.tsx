import { DateInput, SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { messages as formMessages } from '@zelto/translations/messages'
import { formatDate, isTodayOrEarlier, parseDate } from '@zelto/utils/dates'
import { memo } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState, type SetEntry } from '../record/LabDataEntryState'
import { useTyping } from './useTyping'

interface Props extends Pick<LabDataEntryState, 'collectionDate' | 'unfinishedDate'> {
  setEntry: SetEntry
}

/** Takes today or a day before, or nothing. Any other text stays as it is, and is an error once the field is left. */
export const CollectionDateInput = memo(({ collectionDate, unfinishedDate, setEntry }: Props) => {
  const { isTyping, focusEvents } = useTyping()
  const change = (text: string) => {
    const isFinished = !text || isTodayOrEarlier(text, SHOWN_DATE)
    setEntry(entry =>
      isFinished
        ? {
            ...entry,
            collectionDate: text ? parseDate(text, SHOWN_DATE, new Date()) : undefined,
            unfinishedDate: undefined,
          }
        : { ...entry, unfinishedDate: text },
    )
  }
  return (
    <DateInput
      labelMessage={messages.collectionDate}
      value={unfinishedDate ?? (collectionDate ? formatDate(collectionDate, SHOWN_DATE) : '')}
      errorMessage={unfinishedDate && !isTyping ? formMessages.invalidDate : undefined}
      onChangeText={change}
      {...focusEvents}
    />
  )
})
