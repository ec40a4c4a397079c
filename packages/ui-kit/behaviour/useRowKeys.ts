import { platformName } from '@zelto/platform/name'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { useCallback, useEffect, useId, useRef, useState } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'

interface RowKeys {
  /** How many rows there are now. */
  count: number
  /** What the rows match. Once it changes, no row is active. */
  query?: string
  isOpen?: boolean
  onChoose: (index: number) => void
  /** The arrow key down opens closed rows. */
  onOpen?: () => void
  /** Left out where a window around the rows closes by Escape itself. */
  onClose?: () => void
}

interface KeyEvent {
  key: string
  target: { tagName?: string }
  nativeEvent: { isComposing?: boolean }
  preventDefault: () => void
  stopPropagation: () => void
}

const isBrowser = platformName === 'web'

const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 }

/**
 * Lets a browser's keys choose one of several rows: arrow keys make a row the active one, Enter chooses it, and Escape
 * closes the rows. The focus stays in the field, which tells screen readers the active row.
 */
export const useRowKeys = ({ count, query = '', isOpen = true, onChoose, onOpen, onClose }: RowKeys) => {
  const id = useId()
  const [marked, mark] = useState({ row: -1, query })
  // Rows open without an active one.
  if (!isOpen && marked.row >= 0) mark({ row: -1, query })
  const active = marked.query === query && marked.row < count ? marked.row : -1
  const hasClosed = useRef(false)
  const hasRows = isOpen && count > 0
  const activeId = active < 0 ? undefined : `${id}${active}`

  useEffect(() => {
    if (activeId) scrollIntoView(activeId)
  }, [activeId])

  /** Gives whether the key meant the rows. */
  const press = ({ key, target }: KeyEvent) => {
    const step = STEPS[key]
    if (step && hasRows) mark({ row: Math.min(Math.max(active + step, 0), count - 1), query })
    else if (key === 'ArrowDown' && !isOpen && onOpen) onOpen()
    // On a button beside the field Enter presses that button.
    else if (key === 'Enter' && active >= 0 && target.tagName !== 'BUTTON') onChoose(active)
    else if (key === 'Escape' && isOpen && onClose) onClose()
    else return false
    return true
  }

  const keys = {
    onKeyDownCapture: (event: KeyEvent) => {
      if (event.nativeEvent.isComposing || !press(event)) return
      event.preventDefault()
      event.stopPropagation()
      hasClosed.current = event.key === 'Escape'
    },
    // Otherwise the same Escape would also close the window around the field.
    onKeyUpCapture: (event: KeyEvent) => {
      if (event.key === 'Escape' && hasClosed.current) event.stopPropagation()
      hasClosed.current = false
    },
  }
  const row = useCallback(
    (index: number) => {
      const place = { 'aria-setsize': count, 'aria-posinset': index + 1 }
      return (isBrowser ? { ...place, id: `${id}${index}`, role: 'option', tabIndex: -1 } : {}) as ViewProps
    },
    [id, count],
  )
  // Phones ignore most of these properties, and would misread the others.
  if (!isBrowser) return { active, around: {}, field: {}, list: {}, row }
  return {
    /** The index of the active row, or -1. The row itself is to have `aria-selected`. */
    active,
    /** For the view around the field and its rows. */
    around: keys as ViewProps,
    /** For the element that has the focus. */
    field: {
      role: 'combobox',
      autoComplete: 'off',
      'aria-autocomplete': 'list',
      'aria-expanded': hasRows,
      'aria-controls': hasRows ? id : undefined,
      'aria-activedescendant': activeId,
    } as TextInputProps,
    /** For the view that has nothing but the rows. Without a field it takes the focus itself. */
    list: {
      id,
      role: count > 0 ? 'listbox' : undefined,
      'aria-activedescendant': activeId,
    } as ViewProps,
    row,
  }
}
