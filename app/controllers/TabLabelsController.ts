import { messages } from '@zelto/translations/messages'
import { useLayoutEffect, useRef } from 'react'
import { useIntl } from 'react-intl'
import { labelTabs } from '../navigation/labelTabs'
import { selectFullLoggedInRoot } from '../navigation/patientRoot'
import { COACHING_TAB, COMMUNITY_TAB, DISCOVER_TAB, HISTORY_TAB, TODAY_TAB } from '../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { setTreatmentJourney } from '../store/creators/treatmentJourney'
import { useDispatch, useSelector } from '../store/hooks'
import { selectPreferredLanguage } from '../store/slices/user'

const LABELS = {
  [TODAY_TAB]: messages.today,
  [HISTORY_TAB]: messages.history,
  [COACHING_TAB]: messages.coaching,
  [DISCOVER_TAB]: messages.discover,
  [COMMUNITY_TAB]: messages.community,
}

/** Labels the tabs in the person's language. When the language changes, it sets the root anew. */
export const TabLabelsController = () => {
  const dispatch = useDispatch()
  const { formatMessage } = useIntl()
  const language = useSelector(selectPreferredLanguage)
  const layout = useSelector(selectFullLoggedInRoot)
  const shown = useRef(language)
  // Before anything is painted, so that nobody sees the labels change.
  useLayoutEffect(() => {
    if (language === shown.current) labelTabs(LABELS, formatMessage)
    else if (language && layout) {
      // The new root mounts a controller of its own, which labels the new tabs.
      shown.current = language
      // Its texts are in the old language. All others are loaded anew before they are shown.
      dispatch(setTreatmentJourney([]))
      void setRootWithPropsAndUpdateNavigationService(layout)
    }
  }, [dispatch, language, layout, formatMessage])
  return null
}
