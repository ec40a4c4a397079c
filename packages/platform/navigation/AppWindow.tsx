import { startTransition, useEffect, useLayoutEffect, useState } from 'react'
import { DeviceEventEmitter, StatusBar } from 'react-native'
import { runWhenVisible } from '../appState'
import { incomingLinks } from '../incomingLinks'
import { emitReplaced, shellState, updateShellKeepingKeyboard } from './shellState'
import { ShellView } from './ShellView'

/** Unmounts all screens of the window that shows the app now. Undefined while there is none. */
let clearCurrentWindow: (() => void) | undefined

/** The root will be mounted again in another window. Nobody has closed its screens; only the modals are closed. */
const leaveWindow = () => {
  const state = shellState.get()
  updateShellKeepingKeyboard({ ...state, modals: [] })
  emitReplaced(state)
  // Android doesn't report that the keyboard has gone with the window. The new screens would leave room for it.
  DeviceEventEmitter.emit('keyboardDidHide')
}

/**
 * The root component of the app. Android replaces the app's window, but keeps its code running, when people change the font
 * size, the display size or the language. Then this component is mounted again, before or after the old one is unmounted.
 */
export const AppWindow = () => {
  const [isShown, setShown] = useState(!clearCurrentWindow)

  useLayoutEffect(() => {
    const clear = () => setShown(false)
    if (clearCurrentWindow) {
      leaveWindow()
      clearCurrentWindow()
    } else {
      // Without an old window, a link may have opened this one. A window that replaces another was opened by the system.
      incomingLinks.handleNewWindow()
    }
    // Changes nothing if there was no old window. A transition renders later, when the old screens have ended: their cleanup
    // must not stop what the new ones start.
    startTransition(() => setShown(true))
    clearCurrentWindow = clear

    return () => {
      const hasNewWindow = clearCurrentWindow !== clear
      if (hasNewWindow) return
      leaveWindow()
      clearCurrentWindow = undefined
    }
  }, [])

  // The background of the status bar is light. Each new window begins with light text on it.
  useEffect(() => runWhenVisible(() => StatusBar.setBarStyle('dark-content')), [])

  return isShown && <ShellView />
}
