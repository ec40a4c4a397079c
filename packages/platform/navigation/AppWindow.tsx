import { startTransition, useEffect, useLayoutEffect, useState } from 'react'
import { DeviceEventEmitter, StatusBar } from 'react-native'
import { runWhenVisible } from '../appState'
import { incomingLinks } from '../incomingLinks'
import { emitReplaced, shellState, updateShellKeepingKeyboard } from './shellState'
import { ShellView } from './ShellView'

interface ShownWindow {
  unmountScreens: () => void
}

/** The window that shows the app now. Undefined while Android has closed the app's window and not yet opened another. */
let shownWindow: ShownWindow | undefined

/** Ends what this window shows. The next window shows the same root again, but none of the modals. */
const leaveWindow = (left: ShownWindow) => {
  const state = shellState.get()
  updateShellKeepingKeyboard({ ...state, modals: [] })
  // Nobody has closed these screens. They have to know that before they are unmounted.
  emitReplaced(state)
  // Android doesn't report that the keyboard has gone with the window. The new screens would leave room for it.
  DeviceEventEmitter.emit('keyboardDidHide')
  left.unmountScreens()
  shownWindow = undefined
}

/**
 * The root component of the app. Android replaces the app's window, but keeps its code running, when people change the font
 * size, the display size or the language. Then this component is mounted again, before or after the old one is unmounted.
 */
export const AppWindow = () => {
  const [isShown, setShown] = useState(!shownWindow)

  useLayoutEffect(() => {
    // Without an old window, a link may have opened this one. A window that replaces another was opened by the system.
    if (shownWindow) leaveWindow(shownWindow)
    else incomingLinks.handleNewWindow()

    const thisWindow = { unmountScreens: () => setShown(false) }
    shownWindow = thisWindow
    // The old screens have to be unmounted first, or their cleanup would stop what the new ones have started. So the new ones are
    // rendered by a transition: React renders the update of `unmountScreens` at once, because a layout effect has made it.
    startTransition(() => setShown(true))

    return () => {
      // If another window has replaced this one, that has been left already.
      if (shownWindow === thisWindow) leaveWindow(thisWindow)
    }
  }, [])

  // The background of the status bar is light. Each new window begins with light text on it.
  useEffect(() => runWhenVisible(() => StatusBar.setBarStyle('dark-content')), [])

  return isShown && <ShellView />
}
