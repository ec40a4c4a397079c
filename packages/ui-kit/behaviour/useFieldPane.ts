import { platformName } from '@zelto/platform/name'
import { useDeferredValue, useRef, useState } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'
import { useLatest } from '../hooks/useLatest'

type FocusEvents = Required<Pick<TextInputProps, 'onFocus' | 'onBlur'>>

/**
 * How long the focus may be away until that counts, in milliseconds. A press on a row of the pane takes the focus from
 * the field before the row is chosen, and the pane must still be open then.
 */
const BLUR_DELAY = 150

/** For what stands beside a text field, such as a button: in a browser, pressing it leaves the focus in the field. */
export const keepsFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
} as ViewProps

/**
 * The state of a pane that opens under a text field. The pane closes soon after the field has lost the focus, and only
 * then the field's own `onBlur` is called. The focus may also be in the pane: then the field still counts as focused.
 */
export const useFieldPane = ({ onFocus, onBlur }: Partial<FocusEvents>) => {
  const [isOpen, setOpen] = useState(false)
  const pendingBlur = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestBlur = useLatest(onBlur)

  const cancelBlur = () => clearTimeout(pendingBlur.current)
  const startBlur: FocusEvents['onBlur'] = event => {
    cancelBlur()
    pendingBlur.current = setTimeout(() => {
      setOpen(false)
      latestBlur.current?.(event)
    }, BLUR_DELAY)
  }

  return {
    isOpen,
    setOpen,
    /**
     * Whether to draw the pane. When typing opens it, the typed character is drawn first, and the pane right afterwards.
     */
    isShown: useDeferredValue(isOpen) && isOpen,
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
