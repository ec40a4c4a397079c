import { readEach } from '@zelto/utils/readEach'
import { type ServerChatMessage } from '@zelto/wire/chat'
import {
  type ChatMessage,
  type ChatSource,
  mergeMessages,
  messageKey,
  parseChatMessage,
} from './chatMessages'

/**
 * Before the treatment the patient may have written to an enrollment advisor, in the applicants' chat. This link leads to its
 * newest page. The links to its older pages begin with it, too, and end with a token of the back end.
 */
export const APPLICANT_LINK = 'applicant:'

/** The messages that are loaded, without gaps between them, and the links to those around them. */
export interface ChatList {
  /** The newest first. */
  messages: ChatMessage[]
  /** The link to the page with older messages. Null if there are none. */
  older: string | null
  /** The link to the page with newer messages. Null if the list has the newest ones. */
  newer: string | null
  /**
   * The time of the newest message that a page has brought. What is newer was sent from here, and others may have written in
   * between.
   */
  loadedUntil: number
}

/** Which messages a page has. The assistant looks for messages, too: "found" are those around the one that it has found. */
export type ChatPlace = 'newest' | 'older' | 'newer' | 'found'

/** A request for a page. */
export interface ChatLoad {
  place: ChatPlace
  /** Where the page is. */
  link: string
  /** In milliseconds, by a clock that nobody can set. */
  askedAt: number
}

/** What a load has brought. */
export interface ChatPage {
  load: ChatLoad
  /** The chat that the page is from. */
  source: ChatSource
  messages: ServerChatMessage[]
  /** Where the pictures are. */
  websiteURL: string
  older: string | null
  newer: string | null
}

/** The list goes by the time. A message that comes without one is left out, unless the list knows when it was sent. */
const parsePage = ({ messages, websiteURL }: ChatPage, list: ChatList) =>
  readEach(messages, sent => {
    const message = parseChatMessage(sent, websiteURL)
    const hasTime = !Number.isNaN(message.sentOn.getTime())
    return hasTime ? message : list.messages.find(each => messageKey(each) === messageKey(message))
  })

/**
 * Joins the list with the newest page. If there are more new messages than the page has, there is a gap between the two. Then
 * the list keeps only what is newer than the page.
 */
const joinNewestPage = (list: ChatList, page: ChatList, isOutdated: boolean): ChatList => {
  const oldest = page.messages.at(-1)
  const hasGap = !!oldest && oldest.sentOn.getTime() > list.loadedUntil
  const kept = hasGap ? list.messages.filter(({ sentOn }) => sentOn > oldest.sentOn) : list.messages
  const beginsWithList = !oldest || kept.some(({ sentOn }) => sentOn < oldest.sentOn)
  return {
    messages: isOutdated ? mergeMessages(kept, page.messages) : mergeMessages(page.messages, kept),
    older: beginsWithList ? list.older : page.older,
    newer: page.newer,
    loadedUntil: page.loadedUntil,
  }
}

/**
 * Puts a page into the list. A page is outdated if the list has changed since it was asked for, such as by a message that was
 * sent. Then the list knows more than the page.
 *
 * A patient's list begins anew with each newest page, so that nothing is left that the back end doesn't have, such as a
 * placeholder for the assistant. An applicant's list has nothing like that, and keeps the older pages that were loaded.
 *
 * | the page has                    | and                                  | the list                                  |
 * | ------------------------------- | ------------------------------------ | ----------------------------------------- |
 * | older or newer messages         | its link is still one of the list    | gets the page at this end                 |
 * |                                 | the list has begun anew              | stays as it is: there would be a gap      |
 * | the messages around a found one |                                      | begins anew with the page                 |
 * | the newest messages             | is up to date, for a patient         | begins anew with the page                 |
 * |                                 | is up to date, for an applicant      | is updated, and keeps its older messages  |
 * |                                 | is the whole chat of an applicant    | begins anew with the page                 |
 * |                                 | is outdated                          | gets what it lacks                        |
 * |                                 | is outdated by a found message       | stays as it is                            |
 */
export const addPage = (list: ChatList, page: ChatPage, isOutdated: boolean): ChatList => {
  const { place, link } = page.load
  const messages = parsePage(page, list)
  const loadedUntil = Math.max(list.loadedUntil, messages[0]?.sentOn.getTime() ?? 0)
  const loaded: ChatList = { messages, older: page.older, newer: page.newer, loadedUntil }

  if (place === 'older' || place === 'newer') {
    if (link !== list[place]) return list
    return { ...list, messages: mergeMessages(messages, list.messages), [place]: page[place], loadedUntil }
  }
  if (place === 'found') return loaded

  // Only around a found message there are newer messages left to load.
  if (isOutdated && list.newer) return list
  // An answer may also hold no messages because it lacks the page.
  const isWholeChat = !page.older && messages.length > 0
  const keepsOlder = page.source === 'applicant' && !isWholeChat
  return isOutdated || keepsOlder ? joinNewestPage(list, loaded, isOutdated) : loaded
}
