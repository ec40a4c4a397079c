import { useMemo, useState } from 'react'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'

export interface TypeaheadItem {
  value: string | number
  label: KitMessage
}

/** Finds the items whose label contains what is typed. The result is for a `Typeahead`. */
export const useStaticTypeahead = <Item extends TypeaheadItem>(items: readonly Item[]) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const [typed, setTyped] = useState<string>()
  const labels = useMemo(
    () => items.map(({ label }) => formatMessageAccessibility(label)?.toLowerCase() ?? ''),
    [items, formatMessageAccessibility],
  )
  const matches = useMemo(() => {
    const text = typed?.trim().toLowerCase() ?? ''
    return items.filter((_, index) => labels[index]!.includes(text))
  }, [items, labels, typed])
  const stop = () => setTyped(undefined)
  return {
    matches,
    /** "idle" until the person types, and again after a choice or when the field is left. */
    matchingState: typed === undefined ? ('idle' as const) : ('matching' as const),
    onValueChange: (text: string) => setTyped(text),
    onSelectMatch: (_match: Item) => stop(),
    onBlur: (_event?: unknown) => stop(),
  }
}
