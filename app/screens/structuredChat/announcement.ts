import { type StructuredChatActivity, type StructuredChatElement } from '@zelto/wire/structuredChat'
import { type RootState } from '../../store/rootReducer'
import {
  selectIsProcessingActivitiesQueue,
  selectStructuredChatIsLoadingIncomingChats,
} from '../../store/slices/structuredChat'
import { contentOf } from './contentOf'
import { selectNewestActivity } from './newestActivity'
import { splitAtLink } from './splitAtLink'

/** Returns the texts of an element of a card, and of all elements within it. */
const textsOfElement = ({
  text,
  items = [],
  columns = [],
}: StructuredChatElement): (string | undefined)[] => [text, ...[...items, ...columns].flatMap(textsOfElement)]

const withoutLinkAddress = (text: string) => {
  const { before, label, after } = splitAtLink(text)
  return before + label + after
}

const textsOf = (activity: StructuredChatActivity) => {
  const content = contentOf(activity)
  switch (content.kind) {
    case 'cards':
      return content.cards.flatMap(({ body = [] }) => body.flatMap(textsOfElement))
    case 'quickReplies':
      return content.quickReplies.map(({ title }) => title)
    case 'text':
      return [withoutLinkAddress(content.text)]
  }
}

/**
 * Returns what screen readers announce in the troubleshooting chat: the newest message, card or quick replies of the bot. Empty
 * if there is nothing new since the chat was opened.
 */
export const selectAnnouncement = (state: RootState) => {
  const newest = selectNewestActivity(state)
  if (newest?.from.role !== 'bot') return ''

  // After a load, new activities wait in a queue, which adds them to the chat one by one. As long as it does that, the newest
  // activity in the chat is one of them. A new text shows typing dots first, and is announced once it replaces them.
  const isNewestNew = selectIsProcessingActivitiesQueue(state)
  const isTyping = selectStructuredChatIsLoadingIncomingChats(state)
  return isNewestNew && !isTyping ? textsOf(newest).filter(Boolean).join('\n') : ''
}
