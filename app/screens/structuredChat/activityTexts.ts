import { type StructuredChatActivity, type StructuredChatElement } from '@zelto/wire/structuredChat'
import { contentOf } from './contentOf'
import { splitAtLink } from './splitAtLink'

/** Returns the texts of an element of a card, and of all elements within it. */
const elementTexts = ({ text, items = [], columns = [] }: StructuredChatElement): (string | undefined)[] => [
  text,
  ...[...items, ...columns].flatMap(elementTexts),
]

const withoutLinkAddress = (text: string) => {
  const { before, label, after } = splitAtLink(text)
  return before + label + after
}

/** Returns what a person can read in a message, card or list of quick replies. Some texts of a card may be missing. */
export const activityTexts = (activity: StructuredChatActivity) => {
  const content = contentOf(activity)
  switch (content.kind) {
    case 'cards':
      return content.cards.flatMap(({ body = [] }) => body.flatMap(elementTexts))
    case 'quickReplies':
      return content.quickReplies.map(({ title }) => title)
    case 'text':
      return [withoutLinkAddress(content.text)]
  }
}
