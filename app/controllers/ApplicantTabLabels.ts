import { messages } from '@zelto/translations/messages'
import { useLayoutEffect } from 'react'
import { useIntl } from 'react-intl'
import { labelTabs } from '../navigation/labelTabs'
import { COACHING_TAB, COMMUNITY_TAB, HISTORY_TAB, TODAY_TAB } from '../navigation/screenIds'

const LABELS = {
  [TODAY_TAB]: messages.today,
  [HISTORY_TAB]: messages.history,
  [COACHING_TAB]: messages.messaging,
  [COMMUNITY_TAB]: messages.community,
}

/** Labels an applicant's tabs in the person's language. */
export const ApplicantTabLabels = () => {
  const { formatMessage } = useIntl()
  // Before anything is painted, so that nobody sees the labels change.
  useLayoutEffect(() => labelTabs(LABELS, formatMessage), [formatMessage])
  return null
}
