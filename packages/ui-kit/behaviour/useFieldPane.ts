import { platformName } from '@zelto/platform/name'
import { useDeferredValue, useRef, useState } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'
import { useLatest } from '../hooks/useLatest'

type FocusEvents = Required<Pick<TextInputProps, 'onFocus' | 'onBlur'>>

/** How long the loss of focus may last, in milliseconds. A press on a row of the pane takes the focus first. */
const WAIT = 150

/** Keeps the focus where it is when a pointer presses something beside the field. */
export const keepsFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
} as ViewProps

/**
 * A pane that opens under a field. The loss of focus closes it after a wait, and only then the caller learns of it. While
 * the focus is in the pane, the field counts as focused.
 */
export const useFieldPane = ({ onFocus, onBlur }: Partial<FocusEvents>, wait = WAIT) => {
  const [isOpen, setOpen] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isShown = useDeferredValue(isOpen) && isOpen
  const latestBlur = useLatest(onBlur)

  const stay = () => clearTimeout(leaving.current)
  const leave: FocusEvents['onBlur'] = event => {
    stay()
    leaving.current = setTimeout(() => {
      setOpen(false)
      latestBlur.current?.(event)
    }, wait)
  }
  return {
    isOpen,
    setOpen,
    /** Whether to draw the pane: it follows the typed character that opens it. */
    isShown,
    /** For the field. */
    focusEvents: {
      onFocus: event => {
        stay()
        onFocus?.(event)
      },
      onBlur: leave,
    } satisfies FocusEvents,
    /** For the pane. Only in a browser it can have the focus. */
    pane: platformName === 'web' ? ({ ...keepsFocus, onFocus: stay, onBlur: leave } as ViewProps) : {},
  }
}
