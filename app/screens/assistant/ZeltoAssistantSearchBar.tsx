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

/** The assistant's field, in the top bar. The search begins with the search key. */
const ZeltoAssistantSearchBar = ({ componentId }: ScreenProps) => {
  const dispatch = useDispatch()
  const term = useSelector(selectZeltoAssistantSearchTerm)
  const tab = useSelector(selectZeltoAssistantParentTabName)
  const [text, setText] = useState(term)
  // A picked term shows in the field, too.
  const [lastTerm, setLastTerm] = useState(term)
  if (lastTerm !== term) {
    setLastTerm(term)
    setText(term)
  }
  const search = (searched: string) =>
    dispatch(setZeltoAssistantSearchTerm(searched.trim() === '' ? '' : searched))
  return (
    <ZeltoAssistantSearchInput
      value={text}
      isSearching={false}
      onSearchChange={typed => {
        setText(typed)
        if (typed.trim() === '') search('')
      }}
      onSubmit={() => {
        search(text)
        updateProps(componentId, { submittedAt: Date.now() })
      }}
      parentComponentName={tab}
      placeholderMessage={setPlaceholderMessage(tab)}
      autoFocus
    />
  )
}

export default ZeltoAssistantSearchBar
