import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { useState } from 'react'

const LINGER_MS = 150

/**
 * Tells whether to outline a field because it has the focus. The outline stays a moment longer than the focus, so it
 * doesn't flicker when the field gets the focus right back.
 */
export const useFocusOutline = () => {
  const [focus, setFocus] = useState<'none' | 'focused' | 'justLost'>('none')
  useTimeout(() => setFocus('none'), focus === 'justLost' ? LINGER_MS : null)
  return {
    hasOutline: focus !== 'none',
    focusEvents: { onFocus: () => setFocus('focused'), onBlur: () => setFocus('justLost') },
  }
}
