import { SearchIcon } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { FieldWithPane } from '@zelto/ui-kit/behaviour/FieldPane'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useFieldPane } from '@zelto/ui-kit/behaviour/useFieldPane'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDeferredValue, useMemo } from 'react'
import { type ComboBoxProps } from '../comboBox/ComboBox'
import { type ChosenValue, OptionsPane, rowsOf, valueOf } from '../comboBox/OptionsPane'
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
  /** In a browser the results are at most 200 high, and scroll. */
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
  const { focusEvents, pane } = useFieldPane({ onFocus, onBlur })
  // So a typed character shows at once, however many results there are.
  const results = useDeferredValue(useMemo(() => rowsOf(children), [children]))
  const select = (chosen: ChosenValue) => onSelectResult?.(chosen)
  const keys = useRowKeys({
    count: results.length,
    query: value,
    isOpen: showSearchResults,
    onChoose: index => select(valueOf(results[index]!)),
  })
  const submit = () => onSubmitText?.(value)
  const box = (
    <FieldWithPane {...keys.around} isOpen={showSearchResults} style={label ? { flex: 1 } : style}>
      <Row>
        <SearchButton disabled={!editable} onPress={submit} />
        <Input
          returnKeyType="search"
          accessibilityLabel={label || undefined}
          {...keys.field}
          {...field}
          {...{ value, editable }}
          {...focusEvents}
          onSubmitEditing={submit}
          wrapperStyle={{ flexShrink: 1 }}
          style={{
            borderWidth: 1,
            borderRadius: RADIUS,
            borderTopLeftRadius: 0,
            borderBottomLeftRadius: 0,
          }}
        />
      </Row>
      {showSearchResults && (
        <OptionsPane {...{ emptyResultsMessage, limitHeight, keys }} events={pane} onSelect={select}>
          {results}
        </OptionsPane>
      )}
    </FieldWithPane>
  )
  if (!label) return box
  return <LabeledFormElement {...{ labelMessage, helperText, spacerSize, style }}>{box}</LabeledFormElement>
}
