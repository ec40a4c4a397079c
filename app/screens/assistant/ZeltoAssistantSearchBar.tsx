import { ZeltoAssistantSearchInput } from '@zelto/experiences/assistant/ZeltoAssistantSearchInput'
import { type ScreenProps, updateProps } from '@zelto/platform/navigation'
import { useState } from 'react'
import { setZeltoAssistantSearchTerm } from '../../store/creators/appState'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectZeltoAssistantParentTabName,
  selectZeltoAssistantSearchTerm,
} from '../../store/slices/appState'
import { setPlaceholderMessage } from './setPlaceholderMessage'

/**
 * The search bar of the assistant, in its top bar. It passes the search term to the screen through the store once the person
 * presses the search key. The screen may also change the term, when the person selects a suggested one.
 */
const ZeltoAssistantSearchBar = ({ componentId }: ScreenProps) => {
  const dispatch = useDispatch()
  const tabId = useSelector(selectZeltoAssistantParentTabName)
  const searchTerm = useSelector(selectZeltoAssistantSearchTerm)
  const [typedText, setTypedText] = useState(searchTerm)
  const [previousTerm, setPreviousTerm] = useState(searchTerm)
  if (previousTerm !== searchTerm) {
    setPreviousTerm(searchTerm)
    setTypedText(searchTerm)
  }

  const handleChange = (text: string) => {
    setTypedText(text)
    // An empty search bar removes the results at once.
    if (text.trim() === '') dispatch(setZeltoAssistantSearchTerm(''))
  }
  const handleSubmit = () => {
    dispatch(setZeltoAssistantSearchTerm(typedText.trim() === '' ? '' : typedText))
    // The term may be the same as before. With another time, the screen repeats a search that has failed.
    updateProps(componentId, { submittedAt: Date.now() })
  }
  return (
    <ZeltoAssistantSearchInput
      value={typedText}
      isSearching={false}
      onSearchChange={handleChange}
      onSubmit={handleSubmit}
      parentComponentName={tabId}
      placeholderMessage={setPlaceholderMessage(tabId)}
      autoFocus
    />
  )
}

export default ZeltoAssistantSearchBar
