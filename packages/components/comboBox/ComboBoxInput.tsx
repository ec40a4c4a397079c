import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { useFieldPane } from '@zelto/ui-kit/behaviour/useFieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import { type ReactNode, useDeferredValue, useImperativeHandle, useMemo, useRef } from 'react'
import { type TextInput } from 'react-native'
import { Input, type InputProps } from '../forms/Input'
import { Row } from '../layout/layout'
import { MENU_BUTTON_WIDTH, MenuButton } from './MenuButton'
import { type ChosenValue, getOptionRows, getOptionValue } from './optionRows'
import { OptionsPane } from './OptionsPane'

export interface ComboBoxInputProps extends Omit<InputProps, 'children'> {
  /** The text in the field. */
  value?: string
  /** Called when the person presses Enter, or the submit key of the phone's keyboard. */
  onSubmitText?: (text: string | undefined) => void
  /** Called with the value of the option that the person has chosen. */
  onSelectOption?: (value: ChosenValue) => void
  /** Shown in place of the options if there are none. */
  emptyResultsMessage?: MessageDescriptor
  /** Makes the pane scroll instead of growing higher than 200. Not on Android, where the page around the pane scrolls. */
  limitDropdownHeight?: boolean
  /** Opens the pane as soon as the field has the focus. */
  expandOnFocus?: boolean
  /** The options, normally `ComboBoxOption`s. The caller leaves out those that don't match the typed text. */
  children?: ReactNode
}

/** The text field of a `ComboBox`, with the button that opens the pane, and the pane with the options. */
export const ComboBoxInput = ({
  value,
  onChangeText,
  onSubmitText,
  onSelectOption,
  emptyResultsMessage,
  limitDropdownHeight,
  expandOnFocus = false,
  onFocus,
  onBlur,
  onKeyPress,
  editable = true,
  isThick = false,
  inputRef,
  style,
  children,
  ...inputProps
}: ComboBoxInputProps) => {
  // The text field, for this component and for the `inputRef` of the caller.
  const input = useRef<TextInput>(null)
  useImperativeHandle(inputRef, () => input.current!, [])

  // `isShown` follows `isOpen` a moment later, so that the character that opens the pane appears first.
  const { isOpen, setOpen, isShown, focusEvents, pane } = useFieldPane({ onFocus, onBlur })
  const openPane = () => {
    if (editable) setOpen(true)
  }

  const rows = useMemo(() => getOptionRows(children), [children])
  // The pane may lag behind as well: a typed character appears at once, however many rows there are. Who types fast and presses Enter
  // chooses from `rows` all the same, and not from those for an earlier text.
  const shownRows = useDeferredValue(rows)
  const selectOption = (chosen: ChosenValue) => {
    setOpen(false)
    onSelectOption?.(chosen)
  }
  const rowKeys = useRowKeys({
    count: rows.length,
    query: value,
    isOpen,
    onChoose: index => selectOption(getOptionValue(rows[index]!)),
    onOpen: openPane,
    onClose: () => setOpen(false),
  })

  const toggleByButton = () => {
    setOpen(!isOpen)
    // On phones the focus would open the keyboard over the options.
    if (platformName === 'web' && !isMobileBrowser()) input.current?.focus()
  }

  return (
    <OptionsPaneContainer {...rowKeys.containerProps} isOpen={isOpen} style={style}>
      <Row>
        <Input
          {...rowKeys.fieldProps}
          {...inputProps}
          value={value}
          editable={editable}
          isThick={isThick}
          inputRef={input}
          style={!isThick && { borderRadius: 4 }}
          // Not a style of `StyleSheet.create`: in browsers the inline `paddingHorizontal` of the field would win over that.
          inputStyle={{ paddingRight: MENU_BUTTON_WIDTH }}
          blurOnSubmit={false}
          onChangeText={text => {
            openPane()
            onChangeText?.(text)
          }}
          onSubmitEditing={() => {
            // Enter also opens a closed pane, so that the options for the submitted text can be seen.
            openPane()
            onSubmitText?.(value)
          }}
          onKeyPress={event => {
            // Escape toggles the pane. `rowKeys` closes an open one and stops the event, so Escape only gets here if it's closed.
            if (event.nativeEvent.key === 'Escape') openPane()
            onKeyPress?.(event)
          }}
          onFocus={event => {
            if (expandOnFocus) openPane()
            focusEvents.onFocus(event)
          }}
          onBlur={focusEvents.onBlur}
        />
        <MenuButton isOpen={isOpen} disabled={!editable} onPress={toggleByButton} />
      </Row>
      {isShown && (
        <OptionsPane
          rows={shownRows}
          emptyResultsMessage={emptyResultsMessage}
          isThick={isThick}
          limitHeight={limitDropdownHeight}
          rowKeys={rowKeys}
          events={pane}
          onSelect={selectOption}
        />
      )}
    </OptionsPaneContainer>
  )
}
