import { DateInput, SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { formatDate, parseDate } from '@zelto/utils/dates'
import { startOfDay } from '@zelto/utils/days'
import { memo, useState } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'

interface Props {
  date?: Date
  setDate: (date: Date) => void
}

/** Takes whole dates. Whoever leaves it sees again which one counts. */
export const CollectionDateInput = memo(({ date, setDate }: Props) => {
  const [typed, setTyped] = useState<string>()
  const change = (text: string) => {
    setTyped(text)
    const day = parseDate(text, SHOWN_DATE, startOfDay(Date.now()))
    if (text.length === SHOWN_DATE.length && !Number.isNaN(+day)) setDate(day)
  }
  return (
    <DateInput
      labelMessage={messages.collectionDate}
      value={typed ?? (date ? formatDate(date, SHOWN_DATE) : '')}
      onChangeText={change}
      onBlur={() => setTyped(undefined)}
    />
  )
})
