import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'

/** Whether somebody has only added letters to an earlier search, or removed some. */
const continues = (search: string, earlier: string) =>
  search !== '' && (search.startsWith(earlier) || earlier.startsWith(search))

interface Props {
  /** The text in the search field. */
  search: string
  isLoading: boolean
  /** Whether the page names the emergency number: once a search has ended without results. */
  isShown: boolean
}

/**
 * Has screen readers say whom to call in an emergency when a search brings that text to the page. Each key begins another search, which
 * would bring it again: while somebody types on, it is said only once.
 */
export const UrgencyAnnouncement = ({ search, isLoading, isShown }: Props) => {
  const text = useMessageText(messages.chatUrgency)
  /** The last search that has ended, if the page named the number after it. */
  const [lastSearch, setLastSearch] = useState<string>()
  const endedSearch = isShown ? search : undefined
  if (!isLoading && lastSearch !== endedSearch) setLastSearch(endedSearch)
  const isTypingOn = isLoading && lastSearch !== undefined && continues(search, lastSearch)
  // A text that stays the same isn't announced again.
  return <Announcement text={isShown || isTypingOn ? text : ''} />
}
