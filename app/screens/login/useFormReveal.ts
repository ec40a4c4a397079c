import { hasNativeDriver } from '@zelto/platform/name'
import { Animation } from '@zelto/theme/animation'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useSelector } from '../../store/hooks'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'
import { selectAutoLoginStatus } from '../../store/slices/auth'

/** An automatic login that hasn't started within this time won't start at all. */
const AUTO_LOGIN_STARTS_WITHIN_MS = 100

/**
 * Hides the login form while the app logs in by itself, which "Remember me" turns on. The form fades in when that fails or
 * doesn't start, and then stays. Apply `opacity` to it.
 */
export const useFormReveal = () => {
  const shouldAutoLogin = useSelector(selectShouldAutoLogin)
  const [isShown, setShown] = useState(!shouldAutoLogin)

  // The status of the automatic login: "IDLE" before it, "LOADING", then "COMPLETE" after a success or "UNKNOWN" after a
  // failure. A logout sets it back to "IDLE".
  const status = useSelector(selectAutoLoginStatus)
  const hasFailed = status === 'UNKNOWN'
  const hasStarted = status !== 'IDLE'
  if (hasFailed && !isShown) setShown(true)

  useEffect(() => {
    if (hasStarted) return undefined
    const timer = setTimeout(() => setShown(true), AUTO_LOGIN_STARTS_WITHIN_MS)
    return () => clearTimeout(timer)
  }, [hasStarted])

  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!isShown) return
    Animated.timing(opacity, {
      toValue: 1,
      duration: Animation.ANIM_DURATION_DEFAULT,
      useNativeDriver: hasNativeDriver,
    }).start()
  }, [isShown, opacity])

  return { isShown, opacity }
}
