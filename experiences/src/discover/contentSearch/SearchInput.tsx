import { Button } from '@zelto/components/buttons/Button'
import { SearchInput as Field } from '@zelto/components/dropdowns/SearchInput'
import { Row } from '@zelto/components/layout/layout'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { type ContentSearch } from './useContentSearch'

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', columnGap: 20, rowGap: 8, marginHorizontal: 20, marginBottom: 23 },
  compact: { marginTop: 20 },
  field: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
})

/** If the field would be narrower than this, the button moves to a line of its own. For the default font size. */
const MIN_FIELD_WIDTH = 160

interface Props extends Pick<
  ContentSearch,
  'isSearching' | 'search' | 'onSearchChange' | 'onSearchInputFocus' | 'onSearchCancelPress'
> {
  isCompact?: boolean
}

/** The search field of Discover. While the search page is open, it has a "Cancel" button. */
export const SearchInput = ({
  isCompact,
  isSearching,
  search,
  onSearchChange,
  onSearchInputFocus,
  onSearchCancelPress,
}: Props) => (
  <Row style={[styles.row, isCompact && styles.compact]}>
    <View style={[styles.field, { flexBasis: MIN_FIELD_WIDTH * useWindowDimensions().fontScale }]}>
      <Field
        value={search}
        onChangeText={onSearchChange}
        onFocus={onSearchInputFocus}
        placeholderMessage={messages.searchAllCategories}
      />
    </View>
    {isSearching && (
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.cancel}
        onPress={onSearchCancelPress}
      />
    )}
  </Row>
)
