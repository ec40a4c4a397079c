import { useDeferredValue, useEffect, useLayoutEffect, useState } from 'react'
import { DeviceEventEmitter, StatusBar } from 'react-native'
import { whenOnShow } from '../appState'
import { incomingLinks } from '../incomingLinks'
import { observable } from './observable'
import { renewScreens } from './shell'
import { ShellView } from './ShellView'

/** The window that draws the app. */
const current = observable<object | undefined>(undefined)

const leaveOldWindow = () => {
  renewScreens()
  // Its keyboard goes with it, which Android doesn't tell: the new screens would keep room for it.
  DeviceEventEmitter.emit('keyboardDidHide')
}

/**
 * For larger letters, another display size or another language Android makes the app's window anew, while the code goes
 * on. The new window may come before the old one goes: then it draws nothing until the old screens know that they go.
 */
export const AppWindow = () => {
  const [own] = useState(() => ({}))
  const [isAlone] = useState(() => !current.get())
  useLayoutEffect(() => {
    if (current.get()) leaveOldWindow()
    else incomingLinks.handleNewWindow()
    current.set(own)
    return () => {
      if (current.get() !== own) return
      leaveOldWindow()
      current.set(undefined)
    }
  }, [own])
  // The status bar has a light background. A new window begins with light letters.
  useEffect(() => whenOnShow(() => StatusBar.setBarStyle('dark-content')), [])
  const isCurrent = current.use() === own
  // Deferred, so that the old screens have ended when the new ones begin. Without an old window that would only take time.
  const mayDraw = useDeferredValue(isCurrent || isAlone)
  return isCurrent && mayDraw && <ShellView />
}
