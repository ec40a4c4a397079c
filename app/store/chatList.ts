import { type ChatMessage, mergeMessages } from './chatMessages'

/** The messages that the store has, and the links to those before and after them. None is missing in between up to `loadedUntil`. */
export interface ChatList {
  /** The newest first. */
  messages: ChatMessage[]
  /** The link to the page with older messages. Null if there are none. */
  older: string | null
  /** The link to the page with newer messages. Null if the list has the newest ones. */
  newer: string | null
  /**
   * The time of the newest message that has come with a page. Newer ones in the list were added when this phone sent them, so
   * messages of others may be missing between them.
   */
  loadedUntil: number
}

/** Adds a page with older or newer messages at this end of the list. */
export const extendList = (list: ChatList, page: ChatList, end: 'older' | 'newer'): ChatList => ({
  ...list,
  messages: mergeMessages(page.messages, list.messages),
  [end]: page[end],
  loadedUntil: Math.max(list.loadedUntil, page.loadedUntil),
})

/**
 * Joins the list with the newest page. There may be a gap between the two, if more new messages have arrived than fit on the
 * page. Then the list only keeps messages that are newer than the oldest one of the page. `preferred` says whose version of a
 * message is taken if both have it.
 */
export const joinNewestPage = (
  list: ChatList,
  page: ChatList,
  { preferred }: { preferred: 'list' | 'page' },
): ChatList => {
  const oldestOfPage = page.messages.at(-1)
  const hasGap = !!oldestOfPage && oldestOfPage.sentOn.getTime() > list.loadedUntil
  const kept = hasGap ? list.messages.filter(({ sentOn }) => sentOn > oldestOfPage.sentOn) : list.messages
  const hasOlderThanPage = !oldestOfPage || kept.some(({ sentOn }) => sentOn < oldestOfPage.sentOn)
  return {
    messages: preferred === 'list' ? mergeMessages(kept, page.messages) : mergeMessages(page.messages, kept),
    older: hasOlderThanPage ? list.older : page.older,
    newer: page.newer,
    loadedUntil: Math.max(list.loadedUntil, page.loadedUntil),
  }
}
