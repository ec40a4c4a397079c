import { CloseSymbol } from '@zelto/icons/svgIconsIndex'
import { platformName } from '@zelto/platform/name'
import { SafeAreaView } from '@zelto/platform/safeArea'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import { memo, type RefObject, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react'
import { FlatList, StyleSheet, Text, type TextInput, View, type ViewProps } from 'react-native'
import { useTheme } from '../styled'
import { plainText } from '../text/plainText'
import { Heading } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'
import { type DropdownOption, type OptionFilter, type SpecialOption } from './options'
import { SearchInput } from './SearchInput'

/** From so many options on there is a search field. */
const SEARCHED_FROM = 6

const NONE: never[] = []
const acceptAll = () => true

const { carbonGray700, oxygenBlue100 } = designTokens.primitives.color
const font = getFontFamilyAndWeight('Standard', '600')

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, borderBottomWidth: 2 },
  side: { width: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center' },
  search: { padding: 8, borderBottomWidth: 2 },
  list: { flex: 1 },
  row: { ...font, fontSize: 16, marginLeft: 20, paddingVertical: 12, paddingRight: 20, borderBottomWidth: 1 },
})

export interface OptionListProps {
  options: readonly DropdownOption[]
  /** Options that draw their own rows. */
  specialOptions?: readonly SpecialOption[]
  /** Make such options of the search text. */
  specialOptionCreators?: readonly ((searchText: string) => SpecialOption)[]
  filterFunction?: OptionFilter
  title?: ZeltoIntlMessage
  placeholderMessage?: ZeltoIntlMessage
  onInputChange?: (searchText: string) => void
}

interface Props extends OptionListProps {
  onChoose: (option: DropdownOption) => void
  onClose: () => void
}

/** Lets the keys of a browser choose at once. On a phone the field would open the keyboard over the list. */
const useFirstFocus = (search: RefObject<TextInput | null>, list: RefObject<View | null>) =>
  useEffect(() => {
    if (platformName !== 'web') return
    // By then the window has remembered where the focus was.
    const timer = setTimeout(() => ((!isMobileBrowser() && search.current) || list.current)?.focus())
    return () => clearTimeout(timer)
  }, [search, list])

interface RowProps extends ViewProps {
  option: DropdownOption | SpecialOption
  isActive: boolean
  onPress: () => void
}

const OptionRow = ({ option, isActive, onPress, ...row }: RowProps) => {
  const theme = useTheme()
  const label = useMessageText(option.label)
  return (
    <PressTarget {...row} aria-selected={isActive} onPress={onPress}>
      {({ pressed, hovered }) => {
        const isMarked = isActive || pressed
        if ('appearance' in option) return option.appearance({ pressed: isMarked })
        const backgroundColor = isMarked || hovered ? oxygenBlue100 : undefined
        const { inputBorderColor: borderBottomColor, inputColor: color } = theme
        return <Text style={[styles.row, { backgroundColor, borderBottomColor, color }]}>{label}</Text>
      }}
    </PressTarget>
  )
}

interface RowsProps {
  options: DropdownOption[]
  active: number
  row: (index: number) => ViewProps
  onChoose: (option: DropdownOption) => void
}

const OptionRows = memo(({ options, active, row, onChoose }: RowsProps) => (
  <FlatList
    // Arrow keys scroll it, so the Tab key passes it by.
    tabIndex={-1}
    // Nothing but a group may be focusable among options.
    role="group"
    data={options}
    extraData={active}
    keyExtractor={(_, index) => String(index)}
    keyboardShouldPersistTaps="handled"
    initialNumToRender={15}
    windowSize={5}
    renderItem={({ item, index }) => (
      <OptionRow {...row(index)} option={item} isActive={index === active} onPress={() => onChoose(item)} />
    )}
  />
))

/** The page with the options of a dropdown. */
export const OptionList = ({
  options,
  specialOptions = NONE,
  specialOptionCreators = NONE,
  filterFunction = acceptAll,
  title,
  placeholderMessage,
  onInputChange,
  onChoose,
  onClose,
}: Props) => {
  const { inputBorderColor } = useTheme()
  const heading = useMessageText(title)
  const placeholder = useMessageText(placeholderMessage)
  const [searchText, setSearchText] = useState('')
  const search = useRef<TextInput>(null)
  const list = useRef<View>(null)
  useFirstFocus(search, list)
  // Own answers are typed there, too.
  const isSearched = options.length >= SEARCHED_FROM || specialOptionCreators.length > 0
  // So a typed character shows at once, however long the list is.
  const query = useDeferredValue(searchText)
  const listed = useMemo(() => {
    const special = [...specialOptions, ...specialOptionCreators.map(create => create(query))]
    return [...options, ...special.filter(option => option.shouldDisplay())].filter(option =>
      filterFunction(option, query),
    )
  }, [options, specialOptions, specialOptionCreators, filterFunction, query])
  const rows = useRowKeys({ count: listed.length, query, onChoose: index => onChoose(listed[index]!) })
  const changeSearch = (text = '') => {
    setSearchText(text)
    onInputChange?.(text)
  }
  return (
    <SafeAreaView style={styles.page}>
      <View {...rows.around} style={styles.page}>
        <View style={[styles.header, { borderBottomColor: inputBorderColor }]}>
          <PressTarget
            accessibilityLabel={useMessageText(messages.close)}
            onPress={onClose}
            style={styles.side}
          >
            <CloseSymbol style={{ color: carbonGray700, fontSize: 22 }} />
          </PressTarget>
          <Heading size={3} style={[styles.title, font]}>
            {heading}
          </Heading>
          <View style={styles.side} />
        </View>
        {isSearched && (
          <View style={[styles.search, { borderBottomColor: inputBorderColor }]}>
            <SearchInput
              {...rows.field}
              inputRef={search}
              value={searchText}
              onChangeText={changeSearch}
              placeholderMessage={placeholderMessage}
            />
          </View>
        )}
        <View
          {...rows.list}
          accessibilityLabel={plainText(heading) || placeholder}
          ref={list}
          tabIndex={isSearched ? undefined : 0}
          style={styles.list}
        >
          {/* A new list starts at its top. */}
          <OptionRows key={query} options={listed} active={rows.active} row={rows.row} onChoose={onChoose} />
        </View>
      </View>
    </SafeAreaView>
  )
}
