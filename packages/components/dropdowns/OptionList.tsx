import { SafeAreaView } from '@zelto/platform/safeArea'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useDeferredValue, useMemo, useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { useTheme } from '../styled'
import { plainText } from '../text/plainText'
import { useMessageText } from '../text/useMessageText'
import { OptionListHeader } from './OptionListHeader'
import { OptionRows } from './OptionRows'
import { type DropdownOption, listOptions, type OptionFilter, type SpecialOption } from './options'
import { SearchInput } from './SearchInput'
import { useInitialFocus } from './useInitialFocus'

/** Shorter lists have no search field, unless options are made of the search text. */
const MIN_SEARCHABLE_OPTIONS = 6

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  search: { padding: 8, borderBottomWidth: 2 },
  list: { flex: 1 },
})

export interface OptionListProps {
  options: readonly DropdownOption[]
  /** Shown after `options`. */
  specialOptions?: readonly SpecialOption[]
  /** Each makes another special option of the search text. */
  specialOptionCreators?: readonly ((searchText: string) => SpecialOption)[]
  /** Decides which options are shown for a search text. Without it, all are, unless `onInputChange` leads to other `options`. */
  filterFunction?: OptionFilter
  title?: ZeltoIntlMessage
  /** Shown in the dropdown while nothing is selected, and in the search field. */
  placeholderMessage?: ZeltoIntlMessage
  /** Called with each new search text. When the list opens, `BasicDropdown` calls it with "". */
  onInputChange?: (searchText: string) => void
}

interface Props extends OptionListProps {
  onChoose: (option: DropdownOption) => void
  onClose: () => void
}

/** The page with the options of a `BasicDropdown`, and a search field if there are many. */
export const OptionList = ({
  options,
  specialOptions,
  specialOptionCreators,
  filterFunction,
  title,
  placeholderMessage,
  onInputChange,
  onChoose,
  onClose,
}: Props) => {
  const heading = useMessageText(title)
  const placeholder = useMessageText(placeholderMessage)
  const { dividerColor } = useTheme()
  const searchField = useRef<TextInput>(null)
  const list = useRef<View>(null)
  useInitialFocus(searchField, list)

  const [searchText, setSearchText] = useState('')
  // A long list may take a while to render. The field shows the typed text meanwhile.
  const query = useDeferredValue(searchText)
  const shownOptions = useMemo(
    () => listOptions({ options, specialOptions, specialOptionCreators, filterFunction }, query),
    [options, specialOptions, specialOptionCreators, filterFunction, query],
  )
  const hasSearchField = options.length >= MIN_SEARCHABLE_OPTIONS || !!specialOptionCreators?.length

  const keys = useRowKeys({
    count: shownOptions.length,
    query,
    onChoose: index => onChoose(shownOptions[index]!),
  })
  return (
    <SafeAreaView style={styles.page}>
      <View {...keys.containerProps} style={styles.page}>
        <OptionListHeader title={heading} onClose={onClose} />
        {hasSearchField && (
          <View style={[styles.search, { borderBottomColor: dividerColor }]}>
            <SearchInput
              {...keys.fieldProps}
              inputRef={searchField}
              value={searchText}
              onChangeText={text => {
                setSearchText(text)
                onInputChange?.(text)
              }}
              placeholderMessage={placeholderMessage}
            />
          </View>
        )}
        <View
          {...keys.listProps}
          accessibilityLabel={plainText(heading) || placeholder}
          ref={list}
          tabIndex={hasSearchField ? undefined : 0}
          style={styles.list}
        >
          <OptionRows
            // Another search mounts the list again, so that it starts at its top. Only the options in view are rendered.
            key={query}
            options={shownOptions}
            activeIndex={keys.active}
            getRowProps={keys.rowProps}
            onChoose={onChoose}
          />
        </View>
      </View>
    </SafeAreaView>
  )
}
