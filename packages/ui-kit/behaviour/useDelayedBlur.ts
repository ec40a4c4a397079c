import { platformName } from '@zelto/platform/name'
import { useRef } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'
import { useLatest } from '../hooks/useLatest'
import { keepsFocus } from './keepsFocus'

export type FocusEvents = Pick<TextInputProps, 'onFocus' | 'onBlur'>

/**
 * How long the focus may be away before `onBlur` is called, in milliseconds. A press on a row of the pane takes the focus from
 * the field before the row is chosen, and the pane must still be open then.
 */
const BLUR_DELAY = 150

/**
 * The focus events for a text field and the pane below it, which count as one: `onBlur` is called only if the focus has left both
 * for a moment.
 */
export const useDelayedBlur = ({ onFocus, onBlur }: FocusEvents) => {
  const pendingBlur = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestOnBlur = useLatest(onBlur)

  const cancelBlur = () => clearTimeout(pendingBlur.current)
  const startBlur: FocusEvents['onBlur'] = event => {
    cancelBlur()
    pendingBlur.current = setTimeout(() => latestOnBlur.current?.(event), BLUR_DELAY)
  }

  return {
    /** For the text field. */
    focusEvents: {
      onFocus: event => {
        cancelBlur()
        onFocus?.(event)
      },
      onBlur: startBlur,
    } satisfies FocusEvents,
    /** For the pane. Only browsers can move the focus into it. */
    pane:
      platformName === 'web' ? ({ ...keepsFocus, onFocus: cancelBlur, onBlur: startBlur } as ViewProps) : {},
  }
}
