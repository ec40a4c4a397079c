import { platformName } from '@zelto/platform/name'
import { useEffect, useRef, useState } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'

type FocusEvents = Pick<TextInputProps, 'onFocus' | 'onBlur'>

/** How long the loss of focus may last, in milliseconds. A press on a row of the pane takes the focus first. */
const WAIT = 150

/**
 * A pane that opens under a field. The loss of focus closes it after a wait, and only then the caller learns of it. While
 * the focus is in the pane, the field counts as focused.
 */
export const useFieldPane = ({ onFocus, onBlur }: FocusEvents, wait = WAIT) => {
  const [isOpen, setOpen] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestBlur = useRef(onBlur)
  useEffect(() => {
    latestBlur.current = onBlur
  })

  const stay = () => clearTimeout(leaving.current)
  const leave: FocusEvents['onBlur'] = event => {
    stay()
    leaving.current = setTimeout(() => {
      setOpen(false)
      latestBlur.current?.(event)
    }, wait)
  }
  const field: FocusEvents = {
    onFocus: event => {
      stay()
      onFocus?.(event)
    },
    onBlur: leave,
  }
  const pane = {
    onFocus: stay,
    onBlur: leave,
    // A pointer leaves the focus in the field.
    onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
  }
  return { isOpen, setOpen, field, pane: (platformName === 'web' ? pane : {}) as ViewProps }
}
