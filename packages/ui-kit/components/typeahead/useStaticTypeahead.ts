import { useMemo, useState } from 'react'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'

export interface TypeaheadItem {
  value: string | number
  label: KitMessage
}

/**
 * Finds the items whose label contains the typed text, whatever the case. All of the result can be passed to a
 * `Typeahead`. Until the person types, all items match.
 */
export const useStaticTypeahead = <Item extends TypeaheadItem>(items: readonly Item[]) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  // Undefined while the person isn't typing: the text in the field may then be the label of the chosen item.
  const [typedText, setTypedText] = useState<string>()

  const labels = useMemo(
    () => items.map(({ label }) => formatMessageAccessibility(label)?.toLowerCase() ?? ''),
    [items, formatMessageAccessibility],
  )
  const matches = useMemo(() => {
    const searchedText = typedText?.trim().toLowerCase() ?? ''
    return items.filter((_, index) => labels[index]!.includes(searchedText))
  }, [items, labels, typedText])

  const stopMatching = () => setTypedText(undefined)
  return {
    matches,
    /** "matching" from the first typed character until an item is chosen or the field loses the focus. */
    matchingState: typedText === undefined ? ('idle' as const) : ('matching' as const),
    onValueChange: (text: string) => setTypedText(text),
    onSelectMatch: (_match: Item) => stopMatching(),
    onBlur: (_event?: unknown) => stopMatching(),
  }
}
