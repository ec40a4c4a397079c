import { useCallback, useDeferredValue } from 'react'
import { OptionsPaneContainer } from '../../behaviour/FieldPane'
import { useFieldPane } from '../../behaviour/useFieldPane'
import { useRowKeys } from '../../behaviour/useRowKeys'
import { useLatest } from '../../hooks/useLatest'
import { TextInput, type TextInputProps } from '../input/TextInputBase'
import { MatchesPane } from './MatchesPane'
import { type TypeaheadItem } from './useStaticTypeahead'

interface Props<Item extends TypeaheadItem> extends Omit<TextInputProps, 'onChangeText'> {
  /** The items that match the typed text. `useStaticTypeahead` finds them. */
  matches: readonly Item[]
  /** Not needed here, but part of what `useStaticTypeahead` returns, all of which may be passed. */
  matchingState: 'idle' | 'matching'
  onValueChange: (text: string) => void
  onSelectMatch: (match: Item) => void
}

/**
 * A text field that suggests items while the person types. Choosing one closes the list and calls `onSelectMatch`; the
 * caller then changes `value`.
 */
export const Typeahead = <Item extends TypeaheadItem>({
  matches,
  onValueChange,
  onSelectMatch,
  ...rest
}: Props<Item>) => {
  const { matchingState: _, ...field } = rest
  const { isOpen, setOpen, isShown, focusEvents, pane } = useFieldPane(field)
  // React draws the typed character first, and the rows right afterwards, so typing stays fast with thousands of items. Keys
  // choose from the latest matches, not from those on show, which may be those for an earlier text.
  const shownMatches = useDeferredValue(matches)

  const latestSelect = useLatest(onSelectMatch)
  const choose = useCallback(
    (match: Item) => {
      setOpen(false)
      latestSelect.current(match)
    },
    [setOpen, latestSelect],
  )
  const keys = useRowKeys({
    count: matches.length,
    query: field.value,
    isOpen,
    onChoose: index => choose(matches[index]!),
    onOpen: () => setOpen(true),
    onClose: () => setOpen(false),
  })

  const changeText = (text: string) => {
    setOpen(true)
    onValueChange(text)
  }
  return (
    <OptionsPaneContainer {...keys.containerProps} isOpen={isOpen}>
      <TextInput {...keys.fieldProps} {...field} {...focusEvents} onChangeText={changeText} />
      {isShown && <MatchesPane {...pane} matches={shownMatches} onChoose={choose} keys={keys} />}
    </OptionsPaneContainer>
  )
}
