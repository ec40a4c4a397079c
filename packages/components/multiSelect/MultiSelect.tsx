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
import { type DimensionValue, TextInput, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { ItemList } from './ItemList'
import { SelectedItems } from './SelectedItems'
import { type MultiSelectItem, type Selection, selectionOf, toggleItem } from './selection'

interface Props {
  listItems: readonly MultiSelectItem[]
  /** Each new list replaces the selection, so pass the same one as long as nothing should change. */
  initialSelectedItems?: readonly MultiSelectItem[]
  /** Called with all selected items after each change that the person makes. */
  onChange: (items: MultiSelectItem[]) => void
  /** Shown while nothing is selected. */
  placeholderText?: string
  width?: DimensionValue
  disabled?: boolean
}

/** A field for several items of a list, which is narrowed to those that begin with the typed text. */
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
  const [filter, setFilter] = useState('')
  // The focus may leave for a moment, so only the last request of a burst counts.
  const [isRequested, requestList] = useDebouncedValue(false, 200)
  const isListShown = isRequested && !disabled

  const [selection, setSelection] = useState(() => selectionOf(initialSelectedItems))
  const [lastGiven, setLastGiven] = useState(initialSelectedItems)
  if (initialSelectedItems !== lastGiven) {
    setLastGiven(initialSelectedItems)
    setSelection(selectionOf(initialSelectedItems))
  }
  const change = (changed: Selection) => {
    setSelection(changed)
    onChange([...changed.values()])
  }
  const toggle = (item: MultiSelectItem) => {
    if (!selection.has(item.id)) setFilter('')
    input.current?.focus()
    change(toggleItem(selection, item))
  }

  const items = useMemo(() => {
    const typed = filter.trim().toLowerCase()
    return listItems.filter(item => item.labelMessage.toLowerCase().startsWith(typed))
  }, [listItems, filter])
  const keys = useRowKeys({
    count: items.length,
    query: filter,
    isOpen: isListShown,
    onChoose: index => toggle(items[index]!),
    onOpen: () => requestList(true),
    onClose: () => requestList(false),
  })
  const area = {
    pointerEvents: disabled ? 'none' : 'auto',
    backgroundColor: disabled ? theme.inputDisabledBackgroundColor : undefined,
  } as const
  const search = useMessageText(messages.search)
  const name = placeholderText || search
  return (
    <OptionsPaneContainer {...keys.around} isOpen={isListShown} style={{ width, maxWidth: '100%' }}>
      <View
        ref={frame}
        role="group"
        accessibilityLabel={name}
        tabIndex={-1}
        style={{
          flexDirection: 'row',
          minHeight: 35,
          overflow: 'hidden',
          borderStyle: theme.multiselectMainBorderStyle as 'solid',
          borderRadius: theme.multiselectMainBorderRadius,
          // The wider border takes the place of the padding, so that nothing moves.
          ...(isListShown
            ? { borderWidth: theme.multiselectFocusedMainBorderWidth, borderColor: theme.inputFocusColor }
            : {
                borderWidth: theme.multiselectMainBorderWidth,
                borderColor: theme.multiselectMainBorderColor,
                padding: 1,
              }),
        }}
      >
        <View
          style={[
            {
              width: '88%',
              flexDirection: 'row',
              flexWrap: 'wrap',
              alignItems: 'center',
              alignContent: 'center',
              gap: 4,
              padding: 4,
            },
            area,
          ]}
        >
          <SelectedItems
            selection={selection}
            disabled={disabled}
            onRemove={item => {
              // The button that has the focus goes away.
              if (isListShown) input.current?.focus()
              else moveFocus(frame.current)
              change(toggleItem(selection, item))
            }}
          />
          <TextInput
            {...fieldAccessibility({ name })}
            {...keys.field}
            {...enterBehavior()}
            ref={input}
            testID="search-reaction-input"
            editable={!disabled}
            value={filter}
            onChangeText={text => {
              setFilter(text)
              // Escape or the arrows may have closed the list.
              requestList(true)
            }}
            placeholder={selection.size === 0 ? placeholderText : ''}
            placeholderTextColor={theme.multiselectPlaceholderColor}
            onFocus={() => requestList(true)}
            onBlur={() => requestList(false)}
            style={{
              ...getFontFamilyAndWeight('Standard', theme.multiselectPlaceholderFontWeight),
              flexGrow: 1,
              flexBasis: 140,
              minWidth: 140,
              fontSize: theme.multiselectBodyFontSize,
              color: theme.multiselectPlaceholderColor,
              // In a browser the frame shows the focus.
              ...(platformName === 'web' && { outlineStyle: 'none' as 'solid' }),
            }}
          />
        </View>
        <PressTarget
          testID="updown-arrows"
          accessibilityLabel={useMessageText(messages.showOptions)}
          aria-expanded={isListShown}
          disabled={disabled}
          {...keepsFocus}
          tabIndex={-1}
          onPress={() => {
            if (!isListShown) input.current?.focus()
            requestList(!isListShown)
          }}
          style={[{ flex: 1, justifyContent: 'center' }, area]}
        >
          <View style={{ position: 'absolute', right: designTokens.primitives.space4 }}>
            <UpDownArrowsIcon />
          </View>
        </PressTarget>
      </View>
      {isListShown && <ItemList {...{ items, selection, keys }} onToggle={toggle} />}
    </OptionsPaneContainer>
  )
}
