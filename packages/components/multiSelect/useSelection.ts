import { useState } from 'react'
import { type MultiSelectItem, type Selection, selectionOf, toggleItem } from './selection'

/**
 * The selected items of a `MultiSelect`, and a function that selects an item or removes it. Another `initialItems` array
 * replaces the selection, without a call of `onChange`.
 */
export const useSelection = (
  initialItems: readonly MultiSelectItem[] | undefined,
  onChange: (items: MultiSelectItem[]) => void,
) => {
  const [selection, setSelection] = useState(() => selectionOf(initialItems))
  const [lastInitialItems, setLastInitialItems] = useState(initialItems)
  if (initialItems !== lastInitialItems) {
    setLastInitialItems(initialItems)
    setSelection(selectionOf(initialItems))
  }

  const toggle = (item: MultiSelectItem) => {
    const changed: Selection = toggleItem(selection, item)
    setSelection(changed)
    onChange([...changed.values()])
  }
  return { selection, toggle }
}
