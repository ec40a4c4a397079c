import { useCloseScreen } from '@zelto/platform/navigation'
import { ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { useContext } from 'react'

/**
 * Returns a function that closes the surrounding screen, so that Login appears. Does nothing if the person has left the screen, or has
 * opened another one above it, such as the form for a new password.
 */
export const useBackToLogin = () => {
  const closeScreen = useCloseScreen()
  const { isVisible } = useContext(ScreenContext)
  return () => {
    if (isVisible.get()) closeScreen()
  }
}
