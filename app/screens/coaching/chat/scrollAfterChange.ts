import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

interface ListContents {
  rows: ChatRow[]
  /** Whether the rows end with the newest message of the chat. Otherwise there are newer pages to load. */
  hasNewest: boolean
}

const summaryOf = ({ rows, hasNewest }: ListContents) => {
  const times = rows.map(({ sentOn }) => sentOn.getTime())
  const lastRow = rows.at(-1)
  return {
    oldestTime: times[0] ?? Infinity,
    newestTime: Math.max(...times),
    hasNewest,
    endsWithUnsent: !!lastRow && isUnsent(lastRow),
  }
}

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
export const scrollAfterChange = (
  contentsBefore: ListContents,
  contentsNow: ListContents,
): 'end' | 'stay' | 'unaffected' => {
  const before = summaryOf(contentsBefore)
  const now = summaryOf(contentsNow)
  if (now.oldestTime > before.oldestTime) return 'end'
  if (now.newestTime <= before.newestTime) return 'unaffected'
  // As long as there are newer pages to load, newer rows come with such a page, unless the person has just written a message.
  return before.hasNewest || now.endsWithUnsent ? 'end' : 'stay'
}
