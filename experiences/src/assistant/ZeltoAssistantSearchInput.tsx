import {
  trackClickedAssistantBar,
  trackClickedAssistantBarClear,
} from '@zelto/components/analytics/assistantEvents'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { SearchInput } from '@zelto/components/dropdowns/SearchInput'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps, useContext, useRef, useState } from 'react'
import { type TextInput } from 'react-native'

const { oxygenBlue700, carbonGray300, white } = primitives.color

interface Props extends Pick<
  ComponentProps<typeof SearchInput>,
  'value' | 'autoFocus' | 'variant' | 'placeholderMessage'
> {
  /** Adds a link that ends the search. */
  isSearching: boolean
  onSearchChange: (text: string) => void
  onSearchInputFocus?: () => void
  onSearchCancelPress?: () => void
  /** The search key was pressed. */
  onSubmit?: () => void
  /** Where the assistant was opened. */
  parentComponentName?: string
}

/** The assistant's field, which tells of its use. */
export const ZeltoAssistantSearchInput = ({
  isSearching,
  onSearchChange,
  onSearchInputFocus,
  onSearchCancelPress,
  onSubmit,
  parentComponentName = '',
  placeholderMessage = messages.searchZelto,
  variant = 'small',
  ...field
}: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const input = useRef<TextInput>(null)
  const [isFocused, setFocused] = useState(false)
  const track = (event: typeof trackClickedAssistantBar) => {
    // Only where the assistant was opened from elsewhere.
    if (analyticsClient && !/assistant/i.test(parentComponentName))
      event({ analyticsClient, activeTab: parentComponentName })
  }
  const endSearch = () => {
    track(trackClickedAssistantBarClear)
    onSearchCancelPress?.()
  }
  return (
    <SearchInput
      {...field}
      {...{ variant, placeholderMessage }}
      inputRef={input}
      onChangeText={onSearchChange}
      onSubmitEditing={onSubmit}
      style={{
        borderWidth: 1,
        borderRadius: 8,
        borderColor: isFocused ? oxygenBlue700 : carbonGray300,
        backgroundColor: white,
      }}
      onFocus={() => {
        setFocused(true)
        track(trackClickedAssistantBar)
        onSearchInputFocus?.()
      }}
      onBlur={() => setFocused(false)}
      onClear={endSearch}
      showCancel={isSearching}
      onCancelPress={() => {
        onSearchChange('')
        input.current?.focus()
        endSearch()
      }}
    />
  )
}
