export interface MultiSelectItem {
  id: string | number
  /** Shown without a translation. */
  labelMessage: string
}

/** The selected items by their ids, in the order in which they were selected. */
export type Selection = ReadonlyMap<MultiSelectItem['id'], MultiSelectItem>

export const toSelection = (items: readonly MultiSelectItem[] = []): Selection =>
  new Map(items.map(item => [item.id, item]))

/** Returns the items whose label begins with the typed text. */
export const findMatchingItems = (items: readonly MultiSelectItem[], typedText: string) => {
  const beginning = typedText.trim().toLowerCase()
  return items.filter(item => item.labelMessage.toLowerCase().startsWith(beginning))
}
