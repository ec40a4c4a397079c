import { useState } from 'react'
import { type MultiSelectItem, type Selection, toSelection } from './selection'

/**
 * The selected items of a `MultiSelect`, and a function that selects an item or removes it. Another `initialItems` array
 * resets the selection, without a call of `onChange`.
 */
export const useSelection = (
  initialItems: readonly MultiSelectItem[] | undefined,
  onChange: (items: MultiSelectItem[]) => void,
) => {
  const [selection, setSelection] = useState<Selection>(() => toSelection(initialItems))
  const [lastInitialItems, setLastInitialItems] = useState(initialItems)
  if (initialItems !== lastInitialItems) {
    setLastInitialItems(initialItems)
    setSelection(toSelection(initialItems))
  }

  const toggleItem = (item: MultiSelectItem) => {
    const changed = new Map(selection)
    const wasSelected = changed.delete(item.id)
    if (!wasSelected) changed.set(item.id, item)
    setSelection(changed)
    onChange([...changed.values()])
  }
  return { selection, toggleItem }
}
