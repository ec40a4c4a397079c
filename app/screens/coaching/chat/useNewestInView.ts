import { type LegendListRef } from '@legendapp/list/react-native'
import { useEffect, useRef, useState } from 'react'
import { useSelector } from '../../../store/hooks'
import { selectNewerLink } from '../../../store/slices/chat'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

interface Contents {
  rows: ChatRow[]
  /** Whether the rows end with the newest message of the chat. Otherwise there are newer pages to load. */
  hasNewest: boolean
}

const summaryOf = ({ rows, hasNewest }: Contents) => {
  const times = rows.map(({ sentOn }) => sentOn.getTime())
  const lastRow = rows.at(-1)
  return {
    oldestTime: times[0] ?? Infinity,
    newestTime: Math.max(...times),
    hasNewest,
    endsWithUnsent: !!lastRow && isUnsent(lastRow),
  }
}

type Summary = ReturnType<typeof summaryOf>

/**
 * Returns where the list has to scroll after its rows have changed:
 *
 * | change                                                         | result       | reason                                  |
 * | -------------------------------------------------------------- | ------------ | --------------------------------------- |
 * | the oldest rows were removed                                   | 'end'        | the person may have been reading them   |
 * | a new message was added, from the care team or from the person | 'end'        | nobody should miss it                   |
 * | a page with newer messages was loaded                          | 'stay'       | the person reads on from where they are |
 * | anything else, such as a page with older messages              | 'unaffected' | the list keeps its position by itself   |
 */
const scrollAfterChange = (before: Summary, now: Summary): 'end' | 'stay' | 'unaffected' => {
  if (now.oldestTime > before.oldestTime) return 'end'
  if (now.newestTime <= before.newestTime) return 'unaffected'
  // As long as there are newer pages to load, newer rows come with such a page, unless the person has just written a message.
  return before.hasNewest || now.endsWithUnsent ? 'end' : 'stay'
}

/**
 * Scrolls the chat's list to a new message, and keeps it in place when other pages are loaded. Returns the `ref` of the list, and
 * the value for its prop `maintainScrollAtEnd`.
 */
export const useNewestInView = (rows: ChatRow[]) => {
  const list = useRef<LegendListRef>(null)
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

    const scroll = scrollAfterChange(summaryOf(before), summaryOf(now))
    if (scroll === 'end') void list.current?.scrollToEnd({ animated: false })
    // `cancelScroll` also tells the list that it isn't at its end any more. So it has to come before `maintainScrollAtEnd` turns
    // true, or the list would scroll to the end of the page that was just loaded.
    if (scroll === 'stay') list.current?.cancelScroll()
    setMaintainScrollAtEnd(hasNewest)
  }, [rows, hasNewest])

  return { list, maintainScrollAtEnd }
}
