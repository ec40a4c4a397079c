/*
 * Shows the cards, rows and topic sheet of the troubleshooting chat with messages made up here. A
 * card goes through Card into the attachments of Step, which completes it to a full message and
 * renders it inside a store provider. Step also keeps the choice and the typed inputs in local
 * state and passes them back down, so cards react to presses and typing. The topic sheets get a
 * start function that does nothing.
 */
import { ChatbotAvatar } from '@zelto/app/components/chat/ChatbotAvatar'
import { type Choice } from '@zelto/app/screens/structuredChat/cards/StructuredChatRowContext'
import { IncomingChatPlaceholder } from '@zelto/app/screens/structuredChat/IncomingChatPlaceholder'
import { StructuredChatRow } from '@zelto/app/screens/structuredChat/StructuredChatRow'
import { StructuredChatRowWrapper } from '@zelto/app/screens/structuredChat/StructuredChatRowWrapper'
import { TopicsSheet } from '@zelto/app/screens/structuredChat/TopicsSheet'
import { StoreProvider } from '@zelto/app/store/StoreProvider'
import { noop } from '@zelto/utils/noop'
import {
  type StructuredChatActivity,
  type StructuredChatCard,
  type StructuredChatElement,
} from '@zelto/wire/structuredChat'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({ step: { width: '100%' } })

/**
 * The extra fields are spread last, so they are added to the block and would also win over type
 * and text. The empty default lets a caller pass the words alone.
 */
const text = (words: string, more: Partial<StructuredChatElement> = {}): StructuredChatElement => ({
  type: 'TextBlock',
  text: words,
  ...more,
})

/**
 * Each size becomes one text block in TEXTS and is written out in its own line, so the picture
 * tells which size it shows.
 */
const SIZES = ['small', 'default', 'medium', 'large', 'extraLarge']

/**
 * Gives seven blocks: a centred title, one for each of the five sizes, and a line aligned to the
 * right.
 */
const TEXTS: StructuredChatCard = {
  body: [
    text('Before you measure again', { size: 'large', weight: 'bolder', horizontalAlignment: 'center' }),
    ...SIZES.map(size => text(`Wash your hands with warm water: ${size}`, { size })),
    text('Use a new strip', { weight: 'lighter', horizontalAlignment: 'right' }),
  ],
}

/**
 * Mixes the ways to act on a card. The container has a selectAction, so the action belongs to the
 * whole block and not to the text in it. Of the two buttons, one just submits and the other has a
 * URL as well. The input needs an id of its own, since Step files typed text by id.
 */
const FORM: StructuredChatCard = {
  body: [
    { type: 'Image', url: pictures.good.uri },
    text('What did you eat in the two hours before you measured?'),
    { type: 'Input.Text', id: 'meal' },
    {
      type: 'Container',
      selectAction: { type: 'Action.OpenUrl', url: '/discover' },
      items: [text('Read more about meals that keep your glucose steady', { weight: 'bolder' })],
    },
  ],
  actions: [
    { type: 'Action.Submit', title: 'Send' },
    { type: 'Action.SubmitOpenUrl', title: 'Ask your coach about it', url: '/chat' },
  ],
}

/**
 * Each name is used three times: as the rating that is submitted, as the icon, and to pick the
 * label. For thumbsUp that gives the data { rating: 'thumbsUp' }, the icon thumbsUp and the text
 * Yes; the other column gets Not yet.
 */
const RATING: StructuredChatCard = {
  body: [
    text('Did this help you?', { horizontalAlignment: 'center' }),
    {
      type: 'ColumnSet',
      columns: ['thumbsUp', 'thumbsDown'].map(name => ({
        type: 'Column',
        selectAction: { type: 'Action.Submit', data: { rating: name } },
        items: [{ type: 'Icon', name }, text(name === 'thumbsUp' ? 'Yes' : 'Not yet', { size: 'small' })],
      })),
    },
  ],
}

/**
 * The titles become the quick replies, and the last is long enough to show how a reply wraps.
 */
const REPLIES = ['Yes', 'No', 'I have not measured yet, and I would like to know how to do that']

/** What is chosen and typed here is sent nowhere. */
const Step = (step: Partial<StructuredChatActivity>) => {
  // Starts as open and is replaced by whatever onChoose hands over. The first argument of that
  // callback is ignored because there is just one message here.
  const [choice, setChoice] = useState<Choice>('open')
  // Maps the id of an input to its text. Each change makes a new object from the old one, so React
  // sees the change and other inputs keep their text: typing rice into meal gives { meal: 'rice'
  // }.
  const [inputs, setInputs] = useState<Record<string, string>>({})
  return (
    <StoreProvider>
      <View style={styles.step}>
        <StructuredChatRowWrapper
          message={{
            id: '1',
            type: 'message',
            from: { id: 'bot', role: 'bot' },
            conversation: { id: '1' },
            ...step,
          }}
          isIncoming={false}
          choice={choice}
          onChoose={(_, chosen) => setChoice(chosen)}
          inputs={inputs}
          onInput={(_, id, typed) => setInputs({ ...inputs, [id]: typed })}
        />
      </View>
    </StoreProvider>
  )
}

/**
 * The props object is itself the card, which is why the samples spread a card into it. It becomes
 * the content of a single attachment, and Step spreads that over the fixed fields of its message.
 */
const Card = (card: StructuredChatCard) => <Step attachments={[{ content: card }]} />

/**
 * One topic with two flows and one with a single flow, so both lengths of list can be seen. Each
 * flow has a code of its own.
 */
const TOPICS = [
  {
    topic_name: 'Glucose',
    flows: [
      { flow_name: 'My glucose is high', flow_code: 'high' },
      { flow_name: 'My glucose was low, and I would like to know why', flow_code: 'low' },
    ],
  },
  { topic_name: 'Ketones', flows: [{ flow_name: 'My ketones are low', flow_code: 'ketones' }] },
]

export const structuredChat: Page = {
  title: 'App: troubleshooting chat',
  largestFont: 1.4,
  samples: {
    'StructuredChatRow: the person, the bot, a long text with a link': () => (
      <View style={styles.step}>
        <StructuredChatRow messageSource="User">My glucose is high</StructuredChatRow>
        <StructuredChatRow messageSource="Coach" avatar={<ChatbotAvatar />}>
          I can help you with that.
        </StructuredChatRow>
        <StructuredChatRow messageSource="Coach" avatar={<ChatbotAvatar />}>
          A high reading can have many reasons. See [what to check first](https://zelto.example), and measure
          again in two hours.
        </StructuredChatRow>
      </View>
    ),
    // The placeholder takes the place of the text in an ordinary row of the bot, so it stands
    // beside the same avatar as a real message would.
    IncomingChatPlaceholder: () => (
      <View style={styles.step}>
        <StructuredChatRow messageSource="Coach" avatar={<ChatbotAvatar />}>
          <IncomingChatPlaceholder />
        </StructuredChatRow>
      </View>
    ),
    'StructuredChatRowWrapper: quick replies': () => (
      <Step suggestedActions={{ actions: REPLIES.map(title => ({ type: 'imBack', title })) }} />
    ),
    'StructuredChatAttachment: texts': () => <Card {...TEXTS} />,
    'StructuredChatAttachment: a picture, an input, a link and actions': () => <Card {...FORM} />,
    'StructuredChatAttachment: columns that can be pressed': () => <Card {...RATING} />,
    // This sheet can be used; the next has the same topics but is disabled.
    TopicsSheet: () => <TopicsSheet topics={TOPICS} isDisabled={false} startConversation={noop} />,
    'TopicsSheet: while the bot is typing': () => (
      <TopicsSheet topics={TOPICS} isDisabled startConversation={noop} />
    ),
  },
}
