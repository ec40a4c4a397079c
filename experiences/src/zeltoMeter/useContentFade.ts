import { animationDuration } from '@zelto/platform/animationDuration'
import { useTransition } from '@zelto/platform/transition'
import { useCallback, useEffect, useRef, useState } from 'react'

const FADE_MS = 350

interface FadeCallbacks {
  /** Called while the content is invisible. Has to replace it. */
  onHidden: () => void
  /** Called once the new content is fully visible. */
  onShown: () => void
}

/**
 * Replaces content with a fade. The content needs the returned `style`. `fade` hides it, has it replaced, and shows it again.
 * Another call before the end takes over: the callbacks of the earlier one aren't called any more.
 */
export const useContentFade = () => {
  const [isVisible, setVisible] = useState(true)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const fade = useCallback(({ onHidden, onShown }: FadeCallbacks) => {
    const duration = animationDuration(FADE_MS)
    clearTimeout(timer.current)
    setVisible(false)
    timer.current = setTimeout(() => {
      onHidden()
      setVisible(true)
      timer.current = setTimeout(onShown, duration)
    }, duration)
  }, [])
  return { fade, style: useTransition({ opacity: isVisible ? 1 : 0 }, animationDuration(FADE_MS)) }
}
