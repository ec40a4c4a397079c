import { type StructuredChatActivity, type StructuredChatElement } from '@zelto/wire/structuredChat'
import { contentOf } from './contentOf'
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
 * Returns what a screen reader announces when the bot has said something: its message, or the texts of its cards or quick
 * replies.
 */
export const spokenText = (activity: StructuredChatActivity) => textsOf(activity).filter(Boolean).join('\n')
