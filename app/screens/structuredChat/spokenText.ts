import { type StructuredChatActivity, type StructuredChatElement } from '@zelto/wire/structuredChat'
import { contentOf } from './contentOf'
import { splitAtLink } from './splitAtLink'

const textsIn = ({ text, items = [], columns = [] }: StructuredChatElement): (string | undefined)[] => [
  text,
  ...[...items, ...columns].flatMap(textsIn),
]

const withoutAddress = (text = '') => {
  const { before, label, after } = splitAtLink(text)
  return before + label + after
}

/** What a screen reader says when the bot has taken this step: its message, or the texts of its cards or quick replies. */
export const spokenText = (activity: StructuredChatActivity) => {
  const { cards, replies, text } = contentOf(activity)
  const texts = cards?.flatMap(({ body = [] }) => body.flatMap(textsIn)) ??
    replies?.map(({ title }) => title) ?? [withoutAddress(text)]
  return texts.filter(Boolean).join('\n')
}
