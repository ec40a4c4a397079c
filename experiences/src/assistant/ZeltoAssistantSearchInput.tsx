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

const { oxygenBlue700, carbonGray600, white } = primitives.color

interface Props extends Pick<
  ComponentProps<typeof SearchInput>,
  'value' | 'autoFocus' | 'variant' | 'placeholderMessage'
> {
  /** Whether the field has a "Cancel" button, which empties it. */
  isSearching: boolean
  onSearchChange: (text: string) => void
  onSearchInputFocus?: () => void
  /** Called when the person empties the field by one of its buttons. */
  onSearchCancelPress?: () => void
  /** Called when the person presses the search key of the keyboard. */
  onSubmit?: () => void
  /**
   * The id of the tab or screen for analytics events, such as "COMMUNITY_TAB". People never see it. An id that contains
   * "assistant" turns the events off.
   */
  parentComponentName?: string
}

/** The search field of the assistant. Analytics events tell when people focus the field and when they empty it. */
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

  const isTracked = !/assistant/i.test(parentComponentName)
  const track = (trackEvent: typeof trackClickedAssistantBar) => {
    if (analyticsClient && isTracked) trackEvent({ analyticsClient, activeTab: parentComponentName })
  }
  const handleCleared = () => {
    track(trackClickedAssistantBarClear)
    onSearchCancelPress?.()
  }
  return (
    <SearchInput
      {...field}
      variant={variant}
      placeholderMessage={placeholderMessage}
      inputRef={input}
      onChangeText={onSearchChange}
      onSubmitEditing={onSubmit}
      style={{
        borderRadius: 8,
        borderColor: isFocused ? oxygenBlue700 : carbonGray600,
        backgroundColor: white,
      }}
      onFocus={() => {
        setFocused(true)
        track(trackClickedAssistantBar)
        onSearchInputFocus?.()
      }}
      onBlur={() => setFocused(false)}
      onClear={handleCleared}
      showCancel={isSearching}
      onCancelPress={() => {
        onSearchChange('')
        input.current?.focus()
        handleCleared()
      }}
    />
  )
}
