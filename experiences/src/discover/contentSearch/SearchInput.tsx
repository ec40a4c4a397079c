import { Button } from '@zelto/components/buttons/Button'
import { SearchInput as Field } from '@zelto/components/dropdowns/SearchInput'
import { Row } from '@zelto/components/layout/layout'
import { messages } from '@zelto/translations/messages'
import { type ContentSearch } from './useContentSearch'

interface Props extends Pick<
  ContentSearch,
  'isSearching' | 'search' | 'onSearchChange' | 'onSearchInputFocus' | 'onSearchCancelPress'
> {
  isCompact?: boolean
}

export const SearchInput = ({
  isCompact,
  isSearching,
  search,
  onSearchChange,
  onSearchInputFocus,
  onSearchCancelPress,
}: Props) => (
  <Row style={{ gap: 20, marginHorizontal: 20, marginBottom: 23, marginTop: isCompact ? 20 : 0 }}>
    <Field
      value={search}
      onChangeText={onSearchChange}
      onFocus={onSearchInputFocus}
      placeholderMessage={messages.searchAllCategories}
    />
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
