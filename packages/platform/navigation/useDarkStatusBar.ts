import { useEffect } from 'react'
import { StatusBar } from 'react-native'
import { runWhenVisible } from '../appState'
import { useIsVisible } from './screenVisibility'

/** How many screens on show are dark below the clock. When one replaces another, there may be two for a moment. */
let darkScreens = 0

const updateTexts = () =>
  runWhenVisible(() => StatusBar.setBarStyle(darkScreens > 0 ? 'light-content' : 'dark-content'))

/**
 * For a screen that is dark below the phone's status bar: the clock is white while the screen is on show. React Native's component
 * for this would also change whether the bar is visible and what lies below it.
 */
export const useDarkStatusBar = (isDark: boolean) => {
  const isShown = useIsVisible() && isDark
  useEffect(() => {
    if (!isShown) return undefined
    darkScreens++
    updateTexts()
    return () => {
      darkScreens--
      updateTexts()
    }
  }, [isShown])
}
