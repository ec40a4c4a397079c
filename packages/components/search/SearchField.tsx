import { OptionsPaneContainer } from '@zelto/ui-kit/behaviour/FieldPane'
import { useDelayedBlur } from '@zelto/ui-kit/behaviour/useDelayedBlur'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDeferredValue, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { type ComboBoxProps } from '../comboBox/ComboBox'
import { type ChosenValue, getOptionRows, getOptionValue } from '../comboBox/optionRows'
import { OptionsPane } from '../comboBox/OptionsPane'
import { type BaseInputProps } from '../forms/BaseInput'
import { Input } from '../forms/Input'
import { Row } from '../layout/layout'
import { CORNER_RADIUS, SearchButton } from './SearchButton'

const styles = StyleSheet.create({
  frame: {
    borderRadius: CORNER_RADIUS,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
  },
})

/** Besides these, a search field has the properties of a plain text field. */
export interface SearchFieldProps
  extends
    Omit<BaseInputProps, 'placeholder' | 'isThick' | 'children'>,
    Pick<ComboBoxProps, 'placeholderMessage' | 'onSubmitText' | 'emptyResultsMessage' | 'children'> {
  /** Called with the `value` of the result that the person has chosen, or with its text if it has no value. */
  onSelectResult?: (value: ChosenValue) => void
  /** Whether to show the results, which are the `children`. The caller decides when. */
  showSearchResults?: boolean
  /** Limits the results to a height of 200, in which they scroll. Not on Android, where they scroll with the page. */
  limitHeight?: boolean
}

/** A `SearchBox` without its label. */
export const SearchField = ({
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
}: SearchFieldProps) => {
  const { focusEvents, pane: paneEvents } = useDelayedBlur({ onFocus, onBlur })

  const results = useMemo(() => getOptionRows(children), [children])
  // Many results take a while to render. The field shows the typed text meanwhile.
  const shownResults = useDeferredValue(results)
  const selectResult = (chosen: ChosenValue) => onSelectResult?.(chosen)
  const rowKeys = useRowKeys({
    count: results.length,
    query: value,
    isOpen: showSearchResults,
    onChoose: index => selectResult(getOptionValue(results[index]!)),
  })
  const submit = () => onSubmitText?.(value)
  return (
    <OptionsPaneContainer {...rowKeys.containerProps} isOpen={showSearchResults} style={style}>
      <Row>
        <SearchButton disabled={!editable} onPress={submit} />
        <Input
          returnKeyType="search"
          {...rowKeys.fieldProps}
          {...field}
          value={value}
          editable={editable}
          {...focusEvents}
          // Enter only gets here while no result is active: `rowKeys` uses it to choose the active one.
          onSubmitEditing={submit}
          wrapperStyle={{ flexShrink: 1 }}
          style={styles.frame}
        />
      </Row>
      {showSearchResults && (
        <OptionsPane
          rows={shownResults}
          emptyResultsMessage={emptyResultsMessage}
          limitHeight={limitHeight}
          rowKeys={rowKeys}
          events={paneEvents}
          onSelect={selectResult}
        />
      )}
    </OptionsPaneContainer>
  )
}
