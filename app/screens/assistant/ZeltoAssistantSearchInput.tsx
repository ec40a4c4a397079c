/*
 * Wraps the shared search input for the assistant. The caller owns the text and its handlers,
 * while this component sets the look, the placeholder and the analytics events.
 * `parentComponentName` both chooses the placeholder and goes with the events for focusing and
 * clearing the field.
 */
import {
  trackClickedAssistantBar,
  trackClickedAssistantBarClear,
} from '@zelto/components/analytics/assistantEvents'
import { SearchInput } from '@zelto/components/dropdowns/SearchInput'
import { Colors } from '@zelto/theme/colors'
import { type ComponentProps, useState } from 'react'
import { analyticsClient } from '../../context/analyticsClient'
import { setPlaceholderMessage } from './setPlaceholderMessage'

/**
 * The types come from `SearchInput` itself, so they follow a change there. The handlers for focus,
 * blur and clearing aren't offered to callers, because the component needs them for the border and
 * the events.
 */
interface Props extends Pick<
  ComponentProps<typeof SearchInput>,
  'value' | 'onChangeText' | 'onSubmitEditing' | 'autoFocus'
> {
  /** The id of the tab that the assistant was opened from. */
  parentComponentName: string
}

/** The assistant's field, which tells of its use. */
export const ZeltoAssistantSearchInput = ({ parentComponentName, ...field }: Props) => {
  const [isFocused, setFocused] = useState(false)
  const facts = { analyticsClient, activeTab: parentComponentName }
  return (
    <SearchInput
      {...field}
      variant="small"
      placeholderMessage={setPlaceholderMessage(parentComponentName)}
      maxFontSizeMultiplier={1.3}
      style={{
        borderWidth: 1,
        borderRadius: 8,
        borderColor: isFocused ? Colors.oxygenBlue700 : Colors.carbonGray300,
        backgroundColor: Colors.white,
      }}
      onFocus={() => {
        setFocused(true)
        trackClickedAssistantBar(facts)
      }}
      onBlur={() => setFocused(false)}
      onClear={() => trackClickedAssistantBarClear(facts)}
    />
  )
}
