import { animationDuration } from '@zelto/platform/animationDuration'
import { useTransition } from '@zelto/platform/transition'
import { useCallback, useEffect, useRef, useState } from 'react'

const FADE_MS = 350

/** Fades content out, so that it can be replaced, and then in. */
export const useContentFade = () => {
  const [isVisible, setVisible] = useState(true)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  /** Called again before the content was replaced, it drops the earlier replacement. */
  const fade = useCallback((replace: () => void, onShown: () => void) => {
    const duration = animationDuration(FADE_MS)
    clearTimeout(timer.current)
    setVisible(false)
    timer.current = setTimeout(() => {
      replace()
      setVisible(true)
      timer.current = setTimeout(onShown, duration)
    }, duration)
  }, [])
  return { fade, style: useTransition({ opacity: isVisible ? 1 : 0 }, animationDuration(FADE_MS)) }
}
