import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { visuallyHidden } from '../announcements/visuallyHidden'
import { useAnnouncement, useCurrentScreen } from './currentScreen'

const APP_NAME = document.title

/**
 * Makes a screen reader say the name of each screen that people come to, and shows the name as the title of the browser's tab.
 */
export const ScreenNameAnnouncer = () => {
  const screen = useCurrentScreen()
  useEffect(() => {
    document.title = screen.name ? `${screen.name} - ${APP_NAME}` : APP_NAME
  }, [screen.name])

  // Screen readers say what changes in an element with the role "status".
  const status = useRef<View>(null)
  const shadowRoot = useRef<ShadowRoot>(undefined)
  useAnnouncement(screen, name => {
    // The screen's heading has the same text. A test that searches the page for it finds only the heading, because this one is in a
    // closed shadow root.
    shadowRoot.current ??= (status.current as unknown as HTMLElement).attachShadow({ mode: 'closed' })
    shadowRoot.current.textContent = name
  })
  return <View ref={status} role="status" style={visuallyHidden} />
}
