import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { formatDateTitle } from './activityDates'
import { type ActivityEntry } from './ActivityEntry'
import { useEntryLabel } from './useEntryLabel'

export interface ReadingProps {
  /** A glucose reading. */
  activity: ActivityEntry
  /** The date of the reading: "2024-05-01". */
  day?: string
}

/**
 * Returns a label that tells the readings of a list apart for screen readers: "Edit Reading Type, Fasting BG 104, 7:05 AM,
 * Yesterday".
 */
export const useReadingLabel = ({ activity, day }: ReadingProps) => {
  const intl = useIntl()
  const today = useToday()
  const label = [
    intl.formatMessage(messages.editReadingType),
    `${useEntryLabel(activity)} ${activity.value}`,
    activity.createdOn,
  ]
  if (day) label.push(formatDateTitle(day, textLanguage(intl), today))
  return label.join(', ')
}
