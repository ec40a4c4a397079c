import { hasNativeDriver } from '@zelto/platform/name'
import { Animation } from '@zelto/theme/animation'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useSelector } from '../../store/hooks'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'
import { selectAutoLoginStatus } from '../../store/slices/auth'

/** If no automatic login has started by then, there won't be one. */
const AUTO_LOGIN_STARTS_WITHIN_MS = 100

/** Hides the form during an automatic login, and fades it in once that has failed or doesn't start. */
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
