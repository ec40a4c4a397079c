import { moveFocus } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDebouncedValue } from '@zelto/ui-kit/hooks/useDebouncedValue'
import { useMemo, useRef, useState } from 'react'
import { type DimensionValue, StyleSheet, type TextInput, View } from 'react-native'
import { useMessageText } from '../text/useMessageText'
import { ItemList } from './ItemList'
import { ItemSearchInput } from './ItemSearchInput'
import { ListButton } from './ListButton'
import { MultiSelectFrame } from './MultiSelectFrame'
import { SelectedItems } from './SelectedItems'
import { findMatchingItems, type MultiSelectItem } from './selection'
import { useSelection } from './useSelection'

const styles = StyleSheet.create({
  selectionAndText: {
    width: '88%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 4,
    padding: 4,
  },
})

interface Props {
  listItems: readonly MultiSelectItem[]
  /**
   * The items that are selected at first. Each new array resets the selection to its items, so a component that makes the array
   * while rendering keeps it in a `useMemo`.
   */
  initialSelectedItems?: readonly MultiSelectItem[]
  /** Called with all selected items each time the person selects or removes one. */
  onChange: (items: MultiSelectItem[]) => void
  /** Shown while nothing is selected. */
  placeholderText?: string
  width?: DimensionValue
  disabled?: boolean
}

/**
 * A field in which people select several items of a list. The list opens when the field gets the focus, and shows the items
 * that begin with the typed text. The selected items are shown before the text, each with a button that removes it.
 */
export const MultiSelect = ({
  listItems,
  initialSelectedItems,
  onChange,
  placeholderText,
  width = 300,
  disabled = false,
}: Props) => {
  const frame = useRef<View>(null)
  const input = useRef<TextInput>(null)
  const { selection, toggleItem } = useSelection(initialSelectedItems, onChange)
  const [typedText, setTypedText] = useState('')
  const matchingItems = useMemo(() => findMatchingItems(listItems, typedText), [listItems, typedText])

  // A press on a row or a button takes the focus from the field for a moment. The debounce keeps the list open meanwhile.
  const [isListRequested, requestList] = useDebouncedValue(false, 200)
  const isListOpen = isListRequested && !disabled

  const pressRow = (item: MultiSelectItem) => {
    const isAdded = !selection.has(item.id)
    if (isAdded) setTypedText('')
    input.current?.focus()
    toggleItem(item)
  }
  const removeItem = (item: MultiSelectItem) => {
    // The pressed button disappears, so the focus has to go elsewhere.
    if (isListOpen) input.current?.focus()
    else moveFocus(frame.current)
    toggleItem(item)
  }

  const rowKeys = useRowKeys({
    count: matchingItems.length,
    query: typedText,
    isOpen: isListOpen,
    onChoose: index => pressRow(matchingItems[index]!),
    onOpen: () => requestList(true),
    onClose: () => requestList(false),
  })

  const searchLabel = useMessageText(messages.search)
  const label = placeholderText || searchLabel
  return (
    <OptionsPaneContainer {...rowKeys.containerProps} isOpen={isListOpen} style={{ width, maxWidth: '100%' }}>
      <MultiSelectFrame ref={frame} label={label} isListOpen={isListOpen} disabled={disabled}>
        <View style={styles.selectionAndText}>
          <SelectedItems selection={selection} disabled={disabled} onRemove={removeItem} />
          <ItemSearchInput
            {...rowKeys.fieldProps}
            ref={input}
            label={label}
            editable={!disabled}
            value={typedText}
            onChangeText={text => {
              setTypedText(text)
              // The person may have closed the list, by the Escape key or the button.
              requestList(true)
            }}
            placeholder={selection.size === 0 ? placeholderText : ''}
            onFocus={() => requestList(true)}
            onBlur={() => requestList(false)}
          />
        </View>
        <ListButton
          isListOpen={isListOpen}
          disabled={disabled}
          onPress={() => {
            if (!isListOpen) input.current?.focus()
            requestList(!isListOpen)
          }}
        />
      </MultiSelectFrame>
      {isListOpen && (
        <ItemList items={matchingItems} selection={selection} keys={rowKeys} onToggle={pressRow} />
      )}
    </OptionsPaneContainer>
  )
}
