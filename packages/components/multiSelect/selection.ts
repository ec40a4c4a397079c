export interface MultiSelectItem {
  id: string | number
  /** Shown as it is. */
  labelMessage: string
}

/** The selected items by their ids, in the order in which they were selected. */
export type Selection = ReadonlyMap<MultiSelectItem['id'], MultiSelectItem>

export const selectionOf = (items: readonly MultiSelectItem[] = []): Selection =>
  new Map(items.map(item => [item.id, item]))

/** Takes the item out of the selection, or adds it at the end. */
export const toggleItem = (selection: Selection, item: MultiSelectItem): Selection => {
  const changed = new Map(selection)
  if (!changed.delete(item.id)) changed.set(item.id, item)
  return changed
}
