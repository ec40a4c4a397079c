import { UpDownArrowsIcon } from '@zelto/icons/svgIconsIndex'
import { enterBehavior } from '@zelto/platform/keyboard'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { platformName } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { keepsFocus } from '@zelto/ui-kit/behaviour/useFieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDebouncedValue } from '@zelto/ui-kit/hooks/useDebouncedValue'
import { useMemo, useRef, useState } from 'react'
import { type DimensionValue, StyleSheet, TextInput, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { ItemList } from './ItemList'
import { SelectedItems } from './SelectedItems'
import { type MultiSelectItem } from './selection'
import { useSelection } from './useSelection'

interface Props {
  listItems: readonly MultiSelectItem[]
  /** Passing another array replaces what the person has selected, so keep the same one between renders. */
  initialSelectedItems?: readonly MultiSelectItem[]
  /** Called with all selected items each time the person selects or removes one. */
  onChange: (items: MultiSelectItem[]) => void
  /** Shown while nothing is selected. */
  placeholderText?: string
  width?: DimensionValue
  disabled?: boolean
}

/**
 * A text field in which people pick several items from a list. Focus opens the list, and typing filters it by how the items
 * begin. The selected items stand in front of the text, each with a button that removes it.
 */
export const MultiSelect = ({
  listItems,
  initialSelectedItems,
  onChange,
  placeholderText,
  width = 300,
  disabled = false,
}: Props) => {
  const theme = useTheme()
  const frame = useRef<View>(null)
  const input = useRef<TextInput>(null)
  const [typedText, setTypedText] = useState('')
  const { selection, toggle } = useSelection(initialSelectedItems, onChange)

  // Pressing a row or a button takes the focus from the field for a moment. The debounce keeps the list open meanwhile.
  const [isListRequested, requestList] = useDebouncedValue(false, 200)
  const isListOpen = isListRequested && !disabled

  const matchingItems = useMemo(() => {
    const start = typedText.trim().toLowerCase()
    return listItems.filter(item => item.labelMessage.toLowerCase().startsWith(start))
  }, [listItems, typedText])

  const pressItem = (item: MultiSelectItem) => {
    const isAdded = !selection.has(item.id)
    if (isAdded) setTypedText('')
    input.current?.focus()
    toggle(item)
  }

  const removeItem = (item: MultiSelectItem) => {
    // The pressed button disappears together with the item, so the focus needs another place.
    if (isListOpen) input.current?.focus()
    else moveFocus(frame.current)
    toggle(item)
  }

  const rowKeys = useRowKeys({
    count: matchingItems.length,
    query: typedText,
    isOpen: isListOpen,
    onChoose: index => pressItem(matchingItems[index]!),
    onOpen: () => requestList(true),
    onClose: () => requestList(false),
  })

  const searchLabel = useMessageText(messages.search)
  const label = placeholderText || searchLabel
  const disabledLook = {
    pointerEvents: disabled ? 'none' : 'auto',
    backgroundColor: disabled ? theme.inputDisabledBackgroundColor : undefined,
  } as const
  // The open field has a thicker border. The padding of the closed one makes up for it, so that nothing moves.
  const border = isListOpen
    ? { borderWidth: theme.multiselectFocusedMainBorderWidth, borderColor: theme.inputFocusColor }
    : {
        borderWidth: theme.multiselectMainBorderWidth,
        borderColor: theme.multiselectMainBorderColor,
        padding: 1,
      }

  return (
    <OptionsPaneContainer {...rowKeys.around} isOpen={isListOpen} style={{ width, maxWidth: '100%' }}>
      <View
        ref={frame}
        role="group"
        accessibilityLabel={label}
        tabIndex={-1}
        style={[
          styles.frame,
          {
            borderStyle: theme.multiselectMainBorderStyle as 'solid',
            borderRadius: theme.multiselectMainBorderRadius,
          },
          border,
        ]}
      >
        <View style={[styles.selectionAndText, disabledLook]}>
          <SelectedItems selection={selection} disabled={disabled} onRemove={removeItem} />
          <TextInput
            {...fieldAccessibility({ name: label })}
            {...rowKeys.field}
            {...enterBehavior()}
            ref={input}
            testID="search-reaction-input"
            editable={!disabled}
            value={typedText}
            onChangeText={text => {
              setTypedText(text)
              // Opens the list again if the person has closed it by Escape or the arrows.
              requestList(true)
            }}
            placeholder={selection.size === 0 ? placeholderText : ''}
            placeholderTextColor={theme.multiselectPlaceholderColor}
            onFocus={() => requestList(true)}
            onBlur={() => requestList(false)}
            style={[
              styles.input,
              getFontFamilyAndWeight('Standard', theme.multiselectPlaceholderFontWeight),
              { fontSize: theme.multiselectBodyFontSize, color: theme.multiselectPlaceholderColor },
            ]}
          />
        </View>
        <PressTarget
          testID="updown-arrows"
          accessibilityLabel={useMessageText(messages.showOptions)}
          aria-expanded={isListOpen}
          disabled={disabled}
          {...keepsFocus}
          tabIndex={-1}
          onPress={() => {
            if (!isListOpen) input.current?.focus()
            requestList(!isListOpen)
          }}
          style={[styles.arrowsButton, disabledLook]}
        >
          <View style={styles.arrows}>
            <UpDownArrowsIcon />
          </View>
        </PressTarget>
      </View>
      {isListOpen && (
        <ItemList items={matchingItems} selection={selection} keys={rowKeys} onToggle={pressItem} />
      )}
    </OptionsPaneContainer>
  )
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', minHeight: 35, overflow: 'hidden' },
  selectionAndText: {
    width: '88%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 4,
    padding: 4,
  },
  input: {
    flexGrow: 1,
    flexBasis: 140,
    minWidth: 140,
    // Browsers would draw a second frame around the text; the border above shows the focus already.
    ...(platformName === 'web' && { outlineStyle: 'none' as 'solid' }),
  },
  arrowsButton: { flex: 1, justifyContent: 'center' },
  arrows: { position: 'absolute', right: designTokens.primitives.space4 },
})
