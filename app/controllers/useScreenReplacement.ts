import { onShellEvent, openModalIds, useAppeared } from '@zelto/platform/navigation'
import { useLayoutEffect, useRef } from 'react'
import { graphqlClient } from '../api/graphqlClient'
import { selectFullLoggedInRoot } from '../navigation/patientRoot'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { languageChanged } from '../store/creators/user'
import { useDispatch, useSelector } from '../store/hooks'
import { selectPreferredLanguage } from '../store/slices/user'

/**
 * Replaces all open screens of a patient by a new Today and its tabs
 * - after a change of the language: at once, or if a modal is open, as soon as it closes;
 * - after a change of the care plan, which decides about the tabs: the next time that Today appears.
 *
 * To be used beside Today.
 */
export const useScreenReplacement = () => {
  const dispatch = useDispatch()
  const language = useSelector(selectPreferredLanguage)
  // The tabs with their first screens. Without a care plan, and after a logout, there is none, and the open screens stay.
  const layout = useSelector(selectFullLoggedInRoot)
  /**
   * The language and the layout with which the open screens were made. The language is empty for a patient who hasn't chosen one:
   * their first choice replaces the screens, too.
   */
  const openScreens = useRef({ language, layout })

  useLayoutEffect(() => {
    if (!language || !layout) return undefined
    const switchLanguage = () => {
      if (language === openScreens.current.language) return
      // On a slow connection the new language arrives long after the person has chosen it. Meanwhile they may have opened a form
      // or the guidance about a low glucose reading, which must not disappear.
      if (openModalIds().length > 0) return

      openScreens.current = { language, layout }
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
    if (!layout || layout === openScreens.current.layout) return
    openScreens.current.layout = layout
    void setRootWithPropsAndUpdateNavigationService(layout)
  })
}
