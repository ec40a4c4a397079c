import { hasNativeDriver } from '@zelto/platform/name'
import { Animation } from '@zelto/theme/animation'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useSelector } from '../../store/hooks'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'
import { selectAutoLoginStatus } from '../../store/slices/auth'

/** Until then a login with saved credentials would have begun. */
const AUTO_LOGIN_STARTS_WITHIN_MS = 100

/** The form stays away while the app logs in by itself, and fades in once that has failed or isn't wanted. */
export const useFormReveal = () => {
  const shouldAutoLogin = useSelector(selectShouldAutoLogin)
  const status = useSelector(selectAutoLoginStatus)
  const [isShown, setShown] = useState(!shouldAutoLogin)
  const [opacity] = useState(() => new Animated.Value(0))
  if (status === 'UNKNOWN' && !isShown) setShown(true)

  useEffect(() => {
    if (status !== 'IDLE') return undefined
    const timer = setTimeout(() => setShown(true), AUTO_LOGIN_STARTS_WITHIN_MS)
    return () => clearTimeout(timer)
  }, [status])

  useEffect(() => {
    if (isShown)
      Animated.timing(opacity, {
        toValue: 1,
        duration: Animation.ANIM_DURATION_DEFAULT,
        useNativeDriver: hasNativeDriver,
      }).start()
  }, [isShown, opacity])

  return { isShown, opacity }
}
