import { type LegendListRef } from '@legendapp/list/react-native'
import { useDeferredValue, useEffect, useRef } from 'react'
import { useSelector } from '../../../store/hooks'
import { selectNewerLink } from '../../../store/slices/chat'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

interface Contents {
  rows: ChatRow[]
  /** No newer messages are left to load. */
  isComplete: boolean
}

const extentOf = ({ rows, isComplete }: Contents) => {
  const times = rows.map(({ sentOn }) => sentOn.getTime())
  const last = rows.at(-1)
  return {
    oldest: times[0] ?? Infinity,
    newest: Math.max(...times),
    isComplete,
    endsWithUnsent: !!last && isUnsent(last),
  }
}

type Extent = ReturnType<typeof extentOf>

/**
 * How the list scrolls after a change:
 *
 * | what has changed                                                        | the list                                  |
 * | ----------------------------------------------------------------------- | ----------------------------------------- |
 * | older pages have gone: what was being read may have been on one of them | goes to its end                           |
 * | a message has arrived at the end of the chat, or was written here       | goes to its end, so that nobody misses it |
 * | a page with newer messages was loaded                                   | stays where it is                         |
 * | anything else, such as a page with older messages                       | moves by itself, if at all                |
 */
const scrollAfter = (before: Extent, now: Extent): 'to the end' | 'stay' | 'by itself' => {
  if (now.oldest > before.oldest) return 'to the end'
  if (now.newest <= before.newest) return 'by itself'
  return before.isComplete || now.endsWithUnsent ? 'to the end' : 'stay'
}

/** Keeps the newest message in view. Gives properties for the list. */
export const useNewestInView = (rows: ChatRow[]) => {
  const list = useRef<LegendListRef>(null)
  const isComplete = !useSelector(selectNewerLink)
  const last = useRef({ rows, isComplete })
  useEffect(() => {
    const before = last.current
    const now = { rows, isComplete }
    last.current = now
    // A list that is at its end follows it by itself, and more exactly: here the new rows aren't measured yet.
    if (before.isComplete && isComplete && list.current?.getState().isFollowingEnd) return

    const scroll = scrollAfter(extentOf(before), extentOf(now))
    if (scroll === 'to the end') void list.current?.scrollToEnd({ animated: false })
    if (scroll === 'stay') list.current?.cancelScroll()
  }, [rows, isComplete])
  // When the last page with newer messages comes, the list has to draw it first, where the person is reading, and may follow
  // its end only afterwards. `useDeferredValue` changes in the next drawing.
  return { ref: list, maintainScrollAtEnd: useDeferredValue(isComplete) }
}
