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

/**
 * The field for the day on which the samples were collected: today or earlier. Any other text is kept as `unfinishedDate`, and
 * shows an error when staff leave the field.
 */
export const CollectionDateInput = memo(({ collectionDate, unfinishedDate, setEntry }: Props) => {
  const { isTyping, focusEvents } = useTyping()
  const changeText = (text: string) => {
    // A date that is only half typed, such as "11/16/20", isn't valid yet.
    const isValid = isTodayOrEarlier(text, SHOWN_DATE)
    setEntry(entry => ({
      ...entry,
      collectionDate: isValid ? parseDate(text, SHOWN_DATE, new Date()) : undefined,
      unfinishedDate: isValid || !text ? undefined : text,
    }))
  }
  return (
    <DateInput
      labelMessage={messages.collectionDate}
      value={unfinishedDate ?? (collectionDate ? formatDate(collectionDate, SHOWN_DATE) : '')}
      errorMessage={unfinishedDate && !isTyping ? formMessages.invalidDate : undefined}
      onChangeText={changeText}
      {...focusEvents}
    />
  )
})
