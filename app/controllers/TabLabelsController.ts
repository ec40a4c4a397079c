import { onShellEvent, openModalIds, useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useLayoutEffect, useRef } from 'react'
import { useIntl } from 'react-intl'
import { graphqlClient } from '../api/graphqlClient'
import { labelTabs } from '../navigation/labelTabs'
import { selectFullLoggedInRoot } from '../navigation/patientRoot'
import { COACHING_TAB, COMMUNITY_TAB, DISCOVER_TAB, HISTORY_TAB, TODAY_TAB } from '../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { languageChanged } from '../store/creators/user'
import { useDispatch, useSelector } from '../store/hooks'
import { selectPreferredLanguage } from '../store/slices/user'

const LABELS = {
  [TODAY_TAB]: messages.today,
  [HISTORY_TAB]: messages.history,
  [COACHING_TAB]: messages.coaching,
  [DISCOVER_TAB]: messages.discover,
  [COMMUNITY_TAB]: messages.community,
}

/** Labels the tabs in the person's language. When that or the care plan changes, it sets the root anew. */
export const TabLabelsController = () => {
  const dispatch = useDispatch()
  const { formatMessage } = useIntl()
  const language = useSelector(selectPreferredLanguage)
  const layout = useSelector(selectFullLoggedInRoot)
  const shown = useRef(language)
  const shownLayout = useRef(layout)
  // Before anything is painted, so that nobody sees the labels change.
  useLayoutEffect(() => {
    if (language === shown.current) labelTabs(LABELS, formatMessage)
    if (!language || !layout) return undefined
    const beginAnew = () => {
      // On a slow line the language may change long after the press: by then somebody may be typing into a form, or
      // reading what to do about low glucose.
      if (language === shown.current || openModalIds().length) return
      // The new root mounts a controller of its own, which labels the new tabs.
      shown.current = language
      shownLayout.current = layout
      dispatch(languageChanged())
      void graphqlClient.cache.reset()
      void setRootWithPropsAndUpdateNavigationService(layout)
    }
    beginAnew()
    return onShellEvent('modalDismissed', beginAnew)
  }, [dispatch, language, layout, formatMessage])

  // The plan may also change while the person reads a page of the tabs, or writes a note on Today.
  useAppeared(() => {
    if (!layout || layout === shownLayout.current) return
    shownLayout.current = layout
    void setRootWithPropsAndUpdateNavigationService(layout)
  })
  return null
}
