/*
 * Builds a sample conversation between a person, a coach and a chatbot, and wraps it as a page of
 * the back end's response. One helper makes every message: it starts from an unread one by the
 * user, and the caller overrides what differs. Two of the chatbot's messages also carry a dialog.
 */
import { type ConversationMessage } from '../conversation/ConversationMessage'
import { FormDialogData, MultiMessageData } from './dialogs'

const WEBSITE = 'https://my.zelto.example'
const GLUCOSE_NOTE = `Your fasting glucose averaged 118 mg/dL last week.\nSee how your week went: ${WEBSITE}/weekly_summary`

/**
 * Lets a sample give fields of `content` beside those of the message itself. The helper takes out
 * `pictures` for `content`, and the rest goes to the top level.
 */
type Sample = Omit<Partial<ConversationMessage>, 'content'> & Partial<ConversationMessage['content']>

/**
 * `time` begins with the day of the month; the helper puts the year and month before it and the
 * UTC offset after it. `rest` comes last, so it wins over the defaults. It replaces whole fields:
 * an `author` given here needs its own `fullName`, because nothing is merged from the default one.
 */
const message = (
  id: number,
  time: string,
  text: string,
  { pictures = [], ...rest }: Sample = {},
): ConversationMessage => ({
  type: 'user',
  author: { fullName: 'Robin Sample' },
  content: { text, pictures },
  errorLabel: null,
  id,
  sentOn: `2023-02-${time}+00:00`,
  state: 'unread',
  userId: 10101,
  ...rest,
})

/**
 * Contains no `state`, so a chatbot's message stays unread unless its entry adds `state: 'read'`.
 */
const chatbot: Sample = { type: 'chatbot', author: { fullName: '' }, errorLabel: '' }

/**
 * The entries are sorted neither by time nor by id, so code that shows them can't take their
 * position for the order of the conversation.
 */
export const CHAT_MESSAGES = [
  message(90301, '21T19:34:02.434057', 'Do you have any recipes for a quick low-carb dinner?'),
  message(90302, '21T19:35:40.118203', 'My lunch today'),
  message(90303, '21T19:36:11.902145', 'My lunch today', {
    pictures: ['https://pictures.example.com/salad.jpg', 'https://images.example.org/soup.jpg'],
  }),
  message(90288, '20T15:00:04.550012', GLUCOSE_NOTE, { ...chatbot, state: 'read' }),
  message(90251, '13T15:00:03.871640', GLUCOSE_NOTE, { ...chatbot, state: 'read' }),
  message(90305, '21T20:02:27.004518', 'Thank you!'),
  message(
    90290,
    '20T17:21:49.730961',
    `Your glucose is coming down nicely. This guide tells what to do when it runs low: ${WEBSITE}/resources/guides/low-glucose`,
    {
      type: 'coach',
      author: {
        fullName: 'Maria Lindqvist',
        photoUrl: 'https://storage.example.com/care-team/maria-lindqvist.jpg',
      },
      state: 'read',
    },
  ),
  message(
    90289,
    '20T15:00:05.127734',
    `Your ketones averaged 0.9 mmol/L last week. See how your week went: ${WEBSITE}/weekly_summary`,
    { ...chatbot, state: 'read' },
  ),
  message(90306, '21T20:03:15.661290', 'Hello?'),
  message(90307, '21T20:03:58.209377', 'Hello '),
  message(90308, '22T09:00:00.318822', 'Hello', { ...chatbot, assistantDialogData: FormDialogData }),
  message(
    90309,
    '22T16:12:30.745106',
    MultiMessageData.prompts[0]!.promptData.map(({ text }) => text).join(' '),
    { ...chatbot, assistantDialogData: MultiMessageData },
  ),
]

/** The mark of a position in the list of messages, as long as a real one and also in three parts. */
const CURSOR = [36, 196, 43].map(length => 'sample'.repeat(length).slice(0, length)).join('.')

/** A page of the chat as the back end sends it, with the address of the page before. */
export const CHAT_RESPONSE = { messages: CHAT_MESSAGES, next: `${WEBSITE}/api/v1/chat?cursor=${CURSOR}` }
