import { readEach } from '@zelto/utils/readEach'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { type ChatList, extendList, joinNewestPage } from './chatList'
import { type ChatSource, messageKey, parseChatMessage } from './chatMessages'

/**
 * The link to the newest page of the applicants' chat, where people write to an enrollment advisor before their treatment. A
 * patient's chat continues there when it is scrolled up. The links to older pages are this text followed by a token of the
 * back end.
 */
export const APPLICANT_LINK = 'applicant:'

/** Which messages a page has. "found" are those around a message that the person has found with the assistant's search. */
export type ChatPlace = 'newest' | 'older' | 'newer' | 'found'

/** A request for a page. */
export interface ChatLoad {
  place: ChatPlace
  /** Where the page is. */
  link: string
  /** When the load was started, in the milliseconds of `performance.now()`. */
  startedAt: number
  /** The same, but of the first load if this one repeats others that have failed. */
  firstTriedAt: number
}

/** The answer to a load. */
export interface ChatPage {
  load: ChatLoad
  /** The chat that the page is from. */
  source: ChatSource
  /** The newest first. */
  messages: ServerChatMessage[]
  /** The address of the website, which the paths of pictures belong to. */
  websiteURL: string
  older: string | null
  newer: string | null
}

/**
 * Messages are sorted by their time. If the back end sends one without a time, the version that is already in the list takes
 * its place. If there is none, the message is left out.
 */
const parsePage = ({ messages, websiteURL }: ChatPage, list: ChatList) =>
  readEach(messages, serverMessage => {
    const message = parseChatMessage(serverMessage, websiteURL)
    const hasTime = !Number.isNaN(message.sentOn.getTime())
    return hasTime ? message : list.messages.find(each => messageKey(each) === messageKey(message))
  })

/**
 * Adds a page to the list, and returns the new list, or the same one if the page is of no use. A page is outdated if the list
 * has changed while the page was loading, for example because the person has sent a message, which the page may lack.
 */
export const addPage = (
  list: ChatList,
  page: ChatPage,
  { isOutdated }: { isOutdated: boolean },
): ChatList => {
  const { place, link } = page.load
  const messages = parsePage(page, list)
  const [newestMessage] = messages
  const pageAsList: ChatList = {
    messages,
    older: page.older,
    // The back end may send a link to newer messages even with the newest page. Nothing is there, and with the link the list would
    // never count as complete: no new message would get a dot.
    newer: place === 'newest' ? null : page.newer,
    loadedUntil: newestMessage?.sentOn.getTime() ?? 0,
  }

  if (place === 'older' || place === 'newer') {
    // With another link, the list was replaced while the page was loading. There would be a gap between the two.
    const isNextToList = link === list[place]
    return isNextToList ? extendList(list, pageAsList, place) : list
  }
  if (place === 'found') return pageAsList

  if (isOutdated) {
    // The person has opened the chat at a found message in the meantime. The newest ones are loaded when they scroll down.
    const beginsWithFoundPage = !!list.newer
    return beginsWithFoundPage ? list : joinNewestPage(list, pageAsList, { preferred: 'list' })
  }

  // A page without messages doesn't count as the whole chat: `getApplicantPage` also returns one for an incomplete answer.
  const isWholeChat = !page.older && messages.length > 0
  if (page.source === 'applicant' && !isWholeChat)
    return joinNewestPage(list, pageAsList, { preferred: 'page' })

  // The page replaces the list, and so removes what the back end doesn't have, such as a placeholder for the assistant's answer.
  // A patient's older messages are loaded again when they scroll up.
  return pageAsList
}
