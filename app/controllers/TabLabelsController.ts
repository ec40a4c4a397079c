import { messages } from '@zelto/translations/messages'
import { useLayoutEffect, useState } from 'react'
import { useIntl } from 'react-intl'
import { labelTabs } from '../navigation/labelTabs'
import { COACHING_TAB, COMMUNITY_TAB, DISCOVER_TAB, HISTORY_TAB, TODAY_TAB } from '../navigation/screenIds'
import { useSelector } from '../store/hooks'
import { selectPreferredLanguage } from '../store/slices/user'
import { useScreenReplacement } from './useScreenReplacement'

const LABELS = {
  [TODAY_TAB]: messages.today,
  [HISTORY_TAB]: messages.history,
  [COACHING_TAB]: messages.coaching,
  [DISCOVER_TAB]: messages.discover,
  [COMMUNITY_TAB]: messages.community,
}

/**
 * Labels a patient's tabs in their language. Another language or care plan needs new tabs, which `useScreenReplacement` opens
 * together with a new Today. That Today mounts a controller of its own, which labels them.
 */
export const TabLabelsController = () => {
  const { formatMessage } = useIntl()
  const language = useSelector(selectPreferredLanguage)
  const [initialLanguage] = useState(language)

  // A layout effect runs before the first paint, so that nobody sees the labels change.
  useLayoutEffect(() => {
    // After a change of the language, new tabs are about to replace these. A logout removes the language, and the tabs as well.
    if (language === initialLanguage) labelTabs(LABELS, formatMessage)
  }, [language, initialLanguage, formatMessage])

  useScreenReplacement()
  return null
}
