import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { unseen } from '../announcements/unseen'
import { useScreenName } from './useScreenName'

const APP_NAME = document.title

/** Names the page after the screen in use, and makes a screen reader say the name of each one that comes into view. */
export const ScreenName = () => {
  const view = useRef<View>(null)
  const status = useRef<ShadowRoot>(undefined)
  const name = useScreenName(text => {
    // Closed, so that whoever looks for the words in the page finds only the heading.
    status.current ??= (view.current as unknown as HTMLElement).attachShadow({ mode: 'closed' })
    status.current.textContent = text
  })
  useEffect(() => {
    document.title = name ? `${name} - ${APP_NAME}` : APP_NAME
  }, [name])
  return <View ref={view} role="status" style={unseen} />
}
