import { platformName } from '@zelto/platform/name'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { useCallback, useEffect, useId } from 'react'
import { type TextInputProps, type ViewProps } from 'react-native'
import { NO_ROW, useActiveRow } from './useActiveRow'
import { useKeyActions } from './useKeyActions'

interface RowKeys {
  /** How many rows there are. */
  count: number
  /** What the rows are filtered by. Another query makes no row the active one. */
  query?: string
  isOpen?: boolean
  onChoose: (index: number) => void
  /** Called for the arrow key down while the rows are closed. */
  onOpen?: () => void
  /** Called for Escape. Leave it out if the rows stand in a window that Escape closes. */
  onClose?: () => void
}

/**
 * The active row, and properties for the views. On phones no row is ever active, and the views get no properties, since
 * phones would misread some of them.
 */
interface RowKeyProps {
  /**
   * The index of the active row, or -1. The caller gives that row `aria-selected` and a look of its own. `rowProps`
   * doesn't, because it stays the same function while the arrow keys move, so that memoized rows needn't render again.
   */
  active: number
  /** For the view around the text field and its rows. */
  containerProps: ViewProps
  /** For the text field. */
  fieldProps: TextInputProps
  /** For the view that contains all rows, and nothing else. If there is no text field, this view has to take the focus. */
  listProps: ViewProps
  /** For the row with this index. */
  rowProps: (index: number) => ViewProps
}

const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 }

const isBrowser = platformName === 'web'

/**
 * In a browser, lets people choose a row by keys: the arrow keys make a row the active one, Enter chooses it, and Escape
 * closes the rows. Meanwhile the focus stays in the text field, which tells screen readers which row is active.
 */
export const useRowKeys = ({
  count,
  query = '',
  isOpen = true,
  onChoose,
  onOpen,
  onClose,
}: RowKeys): RowKeyProps => {
  const id = useId()
  const hasRows = isOpen && count > 0
  const [active, setActive] = useActiveRow({ count, query, isOpen })
  const activeId = active === NO_ROW ? undefined : `${id}${active}`

  useEffect(() => {
    if (activeId) scrollIntoView(activeId)
  }, [activeId])

  // A key for which this function returns an action doesn't do anything else, such as moving the cursor in the field.
  const keyEvents = useKeyActions(({ key, target }) => {
    const step = STEPS[key]
    if (hasRows && step) return () => setActive(Math.min(Math.max(active + step, 0), count - 1))
    if (!isOpen && key === 'ArrowDown') return onOpen
    // On a button beside the field, Enter presses that button.
    if (active !== NO_ROW && key === 'Enter' && target.tagName !== 'BUTTON') return () => onChoose(active)
    return isOpen && key === 'Escape' ? onClose : undefined
  })

  const propsOfRow = useCallback(
    (index: number) => {
      const option = {
        id: `${id}${index}`,
        role: 'option',
        tabIndex: -1,
        'aria-setsize': count,
        'aria-posinset': index + 1,
      }
      return (isBrowser ? option : {}) as ViewProps
    },
    [id, count],
  )

  if (!isBrowser) return { active, containerProps: {}, fieldProps: {}, listProps: {}, rowProps: propsOfRow }
  return {
    active,
    containerProps: keyEvents as ViewProps,
    fieldProps: {
      role: 'combobox',
      autoComplete: 'off',
      'aria-autocomplete': 'list',
      'aria-expanded': hasRows,
      'aria-controls': hasRows ? id : undefined,
      'aria-activedescendant': activeId,
    } as TextInputProps,
    listProps: {
      id,
      role: count > 0 ? 'listbox' : undefined,
      'aria-activedescendant': activeId,
    } as ViewProps,
    rowProps: propsOfRow,
  }
}
