import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { visuallyHidden } from '../announcements/visuallyHidden'
import { useScreenName } from './useScreenName'

const APP_NAME = document.title

/**
 * Makes a screen reader say the name of each screen that people come to, and shows the name as the title of the browser's tab.
 */
export const ScreenNameAnnouncer = () => {
  const view = useRef<View>(null)
  const shadowRoot = useRef<ShadowRoot>(undefined)

  const name = useScreenName(newName => {
    // Screen readers say what changes in an element with the role "status". The text is in a closed shadow root, because tests
    // search the rest of the page: they would find it in addition to the heading with the same text.
    shadowRoot.current ??= (view.current as unknown as HTMLElement).attachShadow({ mode: 'closed' })
    shadowRoot.current.textContent = newName
  })
  useEffect(() => {
    document.title = name ? `${name} - ${APP_NAME}` : APP_NAME
  }, [name])

  return <View ref={view} role="status" style={visuallyHidden} />
}
