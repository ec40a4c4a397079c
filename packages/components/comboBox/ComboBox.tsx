import { UpDownArrowsIcon } from '@zelto/icons/svgIconsIndex'
import { platformName } from '@zelto/platform/name'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { keepsFocus, useFieldPane } from '@zelto/ui-kit/behaviour/useFieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import {
  type ReactNode,
  useCallback,
  useDeferredValue,
  useId,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react'
import { type TextInput, View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { Input, type InputProps } from '../forms/Input'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { Row } from '../layout/layout'
import { useMessageName, useMessageText } from '../text/useMessageText'
import { type ChosenValue, OptionsPane, rowsOf, valueOf } from './OptionsPane'

const MENU_WIDTH = 30

export interface ComboBoxProps extends Omit<InputProps, 'children'> {
  value?: string
  /** Enter, or the key of the phone's keyboard that submits. */
  onSubmitText?: (text: string | undefined) => void
  /** A row was chosen. */
  onSelectOption?: (value: ChosenValue) => void
  emptyResultsMessage?: MessageDescriptor
  /** The pane is at most 200 high, and scrolls. On Android the page around it does. */
  limitDropdownHeight?: boolean
  /** The field opens its pane when it gets the focus. */
  expandOnFocus?: boolean
  /** The rows: elements, as a rule `ComboBoxOption`. */
  children?: ReactNode
}

interface MenuButtonProps {
  isOpen: boolean
  disabled: boolean
  onPress: () => void
}

const MenuButton = ({ isOpen, disabled, onPress }: MenuButtonProps) => (
  <PressTarget
    testID="menubutton"
    accessibilityLabel={useMessageText(messages.showOptions)}
    aria-expanded={isOpen}
    {...{ disabled, onPress }}
    {...keepsFocus}
    tabIndex={-1}
    style={{
      position: 'absolute',
      right: 0,
      width: MENU_WIDTH,
      height: '100%',
      minHeight: 40,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <UpDownArrowsIcon />
  </PressTarget>
)

/** A text field that also offers rows to choose from. */
export const ComboBox = ({
  labelMessage,
  helperText,
  spacerSize,
  isLarge,
  errorMessage,
  errorText,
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
  ...field
}: ComboBoxProps) => {
  const input = useRef<TextInput>(null)
  useImperativeHandle(inputRef, () => input.current!, [])
  const labelId = useId()
  const helperId = useId()
  const errorId = useId()
  const label = useMessageName(labelMessage)
  const helper = useMessageName(helperText)
  const error = errorMessage || errorText
  const { isOpen, setOpen, isShown, focusEvents, pane } = useFieldPane({ onFocus, onBlur })
  // So a typed character shows at once, however many rows there are.
  const rows = useDeferredValue(useMemo(() => rowsOf(children), [children]))
  const latestSelect = useLatest(onSelectOption)
  const select = useCallback(
    (chosen: ChosenValue) => {
      setOpen(false)
      latestSelect.current?.(chosen)
    },
    [setOpen, latestSelect],
  )
  const open = () => setOpen(editable)
  const keys = useRowKeys({
    count: rows.length,
    query: value,
    isOpen,
    onChoose: index => select(valueOf(rows[index]!)),
    onOpen: open,
    onClose: () => setOpen(false),
  })

  const box = (
    <OptionsPaneContainer {...keys.around} isOpen={isOpen} style={label ? { flex: 1 } : style}>
      <Row>
        <Input
          {...(label &&
            fieldAccessibility({
              name: label,
              labelId,
              hint: helper,
              hintId: helperId,
              errorId: error ? errorId : undefined,
              isWrong: !!error || field.hasError,
            }))}
          {...keys.field}
          {...field}
          {...{ value, editable, isThick }}
          inputRef={input}
          style={!isThick && { borderWidth: 1, borderRadius: 4 }}
          inputStyle={{ paddingRight: MENU_WIDTH }}
          blurOnSubmit={false}
          onChangeText={text => {
            open()
            onChangeText?.(text)
          }}
          onSubmitEditing={() => {
            open()
            onSubmitText?.(value)
          }}
          onFocus={event => {
            if (expandOnFocus) open()
            focusEvents.onFocus(event)
          }}
          onBlur={focusEvents.onBlur}
          onKeyPress={event => {
            // Escape closes an open pane before the field learns of it.
            if (event.nativeEvent.key === 'Escape') open()
            onKeyPress?.(event)
          }}
        />
        <MenuButton
          isOpen={isOpen}
          disabled={!editable}
          onPress={() => {
            setOpen(!isOpen)
            if (platformName === 'web' && !isMobileBrowser()) input.current?.focus()
          }}
        />
      </Row>
      {isShown && (
        <OptionsPane
          {...{ emptyResultsMessage, isThick, keys }}
          events={pane}
          limitHeight={limitDropdownHeight}
          onSelect={select}
        >
          {rows}
        </OptionsPane>
      )}
    </OptionsPaneContainer>
  )
  if (!label) return box
  return (
    <View style={{ flexGrow: 1, flexShrink: 0, flexBasis: 'auto' }}>
      <LabeledFormElement {...{ labelId, helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
        {box}
      </LabeledFormElement>
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
