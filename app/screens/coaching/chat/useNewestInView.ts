import { type LegendListRef } from '@legendapp/list/react-native'
import { LOW_FOR_CHAT, useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useSelector } from '../../../store/hooks'
import { selectNewerLink } from '../../../store/slices/chat'
import { type ChatRow } from '../../../store/unsentMessages'
import { scrollAfterChange } from './scrollAfterChange'

/**
 * Scrolls the chat's list to a new message, and keeps it in place when newer pages are loaded. Returns the value for the list's
 * prop `maintainScrollAtEnd`.
 */
export const useNewestInView = (list: RefObject<LegendListRef | null>, rows: ChatRow[]) => {
  const hasNewest = !useSelector(selectNewerLink)
  // Only if there are no newer pages to load, the end of the list is the end of the chat, and the list may follow it.
  const [maintainScrollAtEnd, setMaintainScrollAtEnd] = useState(hasNewest)

  const previous = useRef({ rows, hasNewest })
  useEffect(() => {
    const before = previous.current
    const now = { rows, hasNewest }
    previous.current = now
    // With `maintainScrollAtEnd`, a list that is at its end scrolls to new rows by itself. It does so once it has measured them,
    // and therefore more exactly than `scrollToEnd` could here.
    const isFollowingEnd = list.current?.getState().isFollowingEnd
    if (before.hasNewest && hasNewest && isFollowingEnd) return

    const scroll = scrollAfterChange(before, now)
    if (scroll === 'end') void list.current?.scrollToEnd({ animated: false })
    // Has to come before `maintainScrollAtEnd` turns true. Otherwise the list would still count as being at its end, and would scroll to the
    // end of the page that was just loaded.
    if (scroll === 'stay') list.current?.cancelScroll()
    setMaintainScrollAtEnd(hasNewest)
  }, [list, rows, hasNewest])

  // When a phone is turned upright, the list first gets higher, and then lower again, because the heading comes back above it. In a browser,
  // the list would take that for a person who scrolls up, and would no longer follow its end.
  const isLow = useIsLowWindow(LOW_FOR_CHAT)
  useLayoutEffect(() => {
    if (list.current?.getState().isFollowingEnd) void list.current.scrollToEnd({ animated: false })
  }, [list, isLow])

  return maintainScrollAtEnd
}
