import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

interface ListContents {
  /** The loaded messages, and below them the ones that the person has written and that aren't sent yet. */
  rows: ChatRow[]
  /** Whether the newest message of the chat is loaded. Otherwise there are newer pages to load. */
  hasNewest: boolean
}

const newestTime = (rows: ChatRow[]) => Math.max(...rows.map(({ sentOn }) => sentOn.getTime()))
const loadedMessages = (rows: ChatRow[]) => rows.filter(row => !isUnsent(row))

/**
 * Returns where the list has to scroll after its rows have changed:
 *
 * | change                                            | result       | reason                                  |
 * | ------------------------------------------------- | ------------ | --------------------------------------- |
 * | the oldest rows were removed                      | 'end'        | the person may have been reading them   |
 * | the person has written a message                  | 'end'        | they want to see it                     |
 * | a page with newer messages was loaded             | 'stay'       | the person reads on from where they are |
 * | a new message has arrived                         | 'end'        | nobody should miss it                   |
 * | anything else, such as a page with older messages | 'unaffected' | the list keeps its position by itself   |
 */
export const scrollAfterChange = (before: ListContents, now: ListContents): 'end' | 'stay' | 'unaffected' => {
  const [oldestBefore, oldestNow] = [before.rows[0], now.rows[0]]
  if (oldestBefore && (!oldestNow || oldestNow.sentOn > oldestBefore.sentOn)) return 'end'

  const hasWritten = newestTime(now.rows.filter(isUnsent)) > newestTime(before.rows)
  if (hasWritten) return 'end'

  const newestMessage = newestTime(loadedMessages(now.rows))
  if (before.hasNewest) return newestMessage > newestTime(before.rows) ? 'end' : 'unaffected'
  // The newer messages have come with the next page, which loads above the unsent ones.
  return newestMessage > newestTime(loadedMessages(before.rows)) ? 'stay' : 'unaffected'
}
