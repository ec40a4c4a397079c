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

/**
 * Labels a patient's tabs in their language. The controller also replaces all open screens
 * - after a change of the language: at once, or if a modal is open, as soon as it closes;
 * - after a change of the care plan, which decides about the tabs: the next time that Today appears.
 *
 * The new Today mounts a controller of its own, which labels the new tabs.
 */
export const TabLabelsController = () => {
  const dispatch = useDispatch()
  const { formatMessage } = useIntl()
  const language = useSelector(selectPreferredLanguage)
  // Depends on the care plan. Without one, and after a logout, there is no layout, and the screens stay as they are.
  const layout = useSelector(selectFullLoggedInRoot)
  /** The language and the layout with which the open screens were made. */
  const currentScreens = useRef({ language, layout })

  // A layout effect runs before the first paint, so that nobody sees the labels change.
  useLayoutEffect(() => {
    if (language === currentScreens.current.language) labelTabs(LABELS, formatMessage)
  }, [language, formatMessage])

  useLayoutEffect(() => {
    if (!language || !layout) return undefined
    const switchLanguage = () => {
      if (language === currentScreens.current.language) return
      // On a slow connection the new language arrives long after the person has chosen it. Meanwhile they may have opened a form
      // or the guidance about a low glucose reading, which must not disappear.
      if (openModalIds().length > 0) return

      currentScreens.current = { language, layout }
      // The back end translates many texts, so they have to be loaded again.
      dispatch(languageChanged())
      void graphqlClient.cache.reset()
      void setRootWithPropsAndUpdateNavigationService(layout)
    }
    switchLanguage()
    return onShellEvent('modalDismissed', switchLanguage)
  }, [dispatch, language, layout])

  // The back end can change the care plan at any time, even while the person reads another page or writes a note on Today. So
  // the new tabs wait until the person comes back to Today.
  useAppeared(() => {
    if (!layout || layout === currentScreens.current.layout) return
    currentScreens.current.layout = layout
    void setRootWithPropsAndUpdateNavigationService(layout)
  })
  return null
}
