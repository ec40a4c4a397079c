import { SearchIcon } from '@zelto/icons/svgIconsIndex'
import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useFieldPane } from '@zelto/ui-kit/behaviour/useFieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDeferredValue, useId, useMemo } from 'react'
import { type ComboBoxProps } from '../comboBox/ComboBox'
import { type ChosenValue, getOptionRows, getOptionValue } from '../comboBox/optionRows'
import { OptionsPane } from '../comboBox/OptionsPane'
import { Input } from '../forms/Input'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

export { Option as SearchResult } from '../comboBox/Option'

interface Props extends Omit<
  ComboBoxProps,
  'onSelectOption' | 'limitDropdownHeight' | 'expandOnFocus' | 'errorMessage' | 'errorText' | 'isThick'
> {
  onSelectResult?: (value: ChosenValue) => void
  showSearchResults?: boolean
  /** The results are at most 200 high, and scroll. On Android the page around them does. */
  limitHeight?: boolean
}

const RADIUS = 4

interface ButtonProps {
  disabled: boolean
  onPress: () => void
}

const SearchButton = ({ disabled, onPress }: ButtonProps) => {
  const theme = useTheme()
  const color = disabled ? theme.buttonDisabledBackgroundColor : theme.buttonPrimaryBackgroundColor
  return (
    <PressTarget
      accessibilityLabel={useMessageText(messages.search)}
      {...{ disabled, onPress }}
      style={{
        alignSelf: 'stretch',
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: 40,
        paddingVertical: 8,
        paddingHorizontal: 12,
        borderWidth: 1,
        borderColor: color,
        backgroundColor: color,
        borderTopLeftRadius: RADIUS,
        borderBottomLeftRadius: RADIUS,
      }}
    >
      <SearchIcon />
    </PressTarget>
  )
}

/** A text field with a button that searches, and the results under it. */
export const SearchBox = ({
  labelMessage,
  helperText,
  spacerSize,
  value,
  editable = true,
  onSubmitText,
  onSelectResult,
  showSearchResults = false,
  emptyResultsMessage,
  limitHeight,
  onFocus,
  onBlur,
  style,
  children,
  ...field
}: Props) => {
  const label = useMessageText(labelMessage)
  const labelId = useId()
  const { isOpen, setOpen, focusEvents, pane } = useFieldPane({ onFocus, onBlur })
  const isMarked = platformName === 'web' && editable && isOpen
  // So a typed character shows at once, however many results there are.
  const results = useDeferredValue(useMemo(() => getOptionRows(children), [children]))
  const select = (chosen: ChosenValue) => onSelectResult?.(chosen)
  const keys = useRowKeys({
    count: results.length,
    query: value,
    isOpen: showSearchResults,
    onChoose: index => select(getOptionValue(results[index]!)),
  })
  const submit = () => onSubmitText?.(value)
  const box = (
    <OptionsPaneContainer {...keys.around} isOpen={showSearchResults} style={label ? { flex: 1 } : style}>
      <Row>
        <SearchButton disabled={!editable} onPress={submit} />
        <Input
          returnKeyType="search"
          {...(label && fieldAccessibility({ name: label, labelId, isWrong: field.hasError }))}
          {...keys.field}
          {...field}
          {...{ value, editable }}
          onFocus={event => {
            setOpen(true)
            focusEvents.onFocus(event)
          }}
          onBlur={focusEvents.onBlur}
          onSubmitEditing={submit}
          wrapperStyle={{ flexShrink: 1 }}
          inputStyle={isMarked && { minHeight: 38, paddingVertical: 7, paddingHorizontal: 11 }}
          style={{
            borderWidth: isMarked ? 2 : 1,
            borderRadius: RADIUS,
            borderTopLeftRadius: 0,
            borderBottomLeftRadius: 0,
          }}
        />
      </Row>
      {showSearchResults && (
        <OptionsPane {...{ emptyResultsMessage, limitHeight }} rowKeys={keys} events={pane} onSelect={select}>
          {results}
        </OptionsPane>
      )}
    </OptionsPaneContainer>
  )
  if (!label) return box
  return (
    <LabeledFormElement {...{ labelId, labelMessage, helperText, spacerSize, style }}>
      {box}
    </LabeledFormElement>
  )
}
