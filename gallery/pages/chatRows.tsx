/*
 * Shows chat rows for the kinds of message a conversation can hold, then the error line and the
 * urgency banner. Two builders fill in a complete message or unsent message, and the samples
 * override just the fields that matter to them. The lists are built once, when the module loads,
 * so ids and times are fixed from then on. Rows later renders a list inside its own StoreProvider.
 */
import { ChatRowRenderer } from '@zelto/app/screens/coaching/chat/ChatRowRenderer'
import { LoadErrorLine } from '@zelto/app/screens/coaching/chat/LoadErrorLine'
import { UrgencyBanner } from '@zelto/app/screens/coaching/chat/UrgencyBanner'
import { type ChatMessage } from '@zelto/app/store/chatMessages'
import { StoreProvider } from '@zelto/app/store/StoreProvider'
import { type ChatRow, type UnsentMessage } from '@zelto/app/store/unsentMessages'
import { FormDialogData, FormOnlyDialogData, StructuredOptionDialogData } from '@zelto/chat/samples/dialogs'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { wait } from '@zelto/utils/wait'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const HOUR_MS = 60 * 60 * 1000
/**
 * There is no space or hyphen in the doubled word, so a row has to break it somewhere inside or
 * let it overflow.
 */
const LONG_WORD = 'Rindfleischetikettierungsüberwachungsaufgabenübertragungsgesetz'.repeat(2)

/**
 * Shared by both builders, because sent and unsent rows stand in one list and Rows uses the id as
 * the React key. Separate counters could give two rows of a list the same key.
 */
let lastId = 0

/** From a coach with a picture, unless it says otherwise. */
const message = (content: string, more?: Partial<ChatMessage>): ChatMessage => ({
  id: ++lastId,
  sentOn: new Date(Date.now() - HOUR_MS / 2),
  content,
  pictureURLs: [],
  userPhotoURL: null,
  userInitials: 'AP',
  userFullname: 'Ana Pérez',
  userId: '1',
  userHasSeen: true,
  isToUser: true,
  isFromChatbot: false,
  coachFullname: 'Dana Reed',
  coachPhotoURL: pictures.person.uri,
  assistantSearchData: null,
  assistantDialogData: null,
  error: null,
  ...more,
})

/**
 * The overrides come last, so state: 'failed' replaces 'sending', and pictureURLs or a dialog id
 * are there only when a sample gives them.
 */
const unsent = (content: string, more?: Partial<UnsentMessage>): UnsentMessage => ({
  id: ++lastId,
  sentOn: new Date(),
  content,
  state: 'sending',
  ...more,
})

/**
 * Overrides to spread into a message. Those that set neither flag come from the human coach to the
 * user.
 */
const own = { isToUser: false }
const bot = { isFromChatbot: true }
const photo = [pictures.good.uri]

/**
 * The second result has no imageUrl, to show a row without a picture beside two with one. With
 * satisfies the shape is checked, while the constant keeps its own narrower type.
 */
const FOUND = {
  resultId: '1',
  query: 'breakfast',
  searchResults: [
    {
      id: '1',
      title: 'How to build a breakfast that keeps your glucose steady until lunch',
      typeInfo: 'Article',
      typeIcon: 'read',
      imageUrl: pictures.good,
    },
    { id: '2', title: 'Spinach omelette', typeInfo: 'Recipe', typeIcon: 'recipe' },
    { id: '3', title: 'Avocado', typeInfo: 'Food', typeIcon: 'food', imageUrl: pictures.good },
  ],
} satisfies ChatMessage['assistantSearchData']

/**
 * No row counts as the most recent one, not even the last, so whatever a row does only in that
 * position can't be seen here.
 */
const Rows = ({ rows }: { rows: ChatRow[] }) => (
  <StoreProvider>
    <ContentContainer>
      {rows.map(row => (
        <ChatRowRenderer key={row.id} message={row} isMostRecentMessage={false} showStructuredOptionsHeader />
      ))}
    </ContentContainer>
  </StoreProvider>
)

/**
 * The ages in the times sample are in hours: 1 / 60 is one minute, 24 * 10 is ten days and 24 * 40
 * is forty days. They are subtracted from the clock at load, so the rows grow older while the
 * gallery stays open. Rows with empty content carry a picture, search results or the loading flag
 * instead.
 */
const samples = {
  'ChatRowRenderer: who writes': [
    message('Good morning, Ana. How did you sleep?'),
    message('Welcome to your care team’s chat.', bot),
    message('Well, thank you. My fasting glucose was 104 today.', own),
    message('That is lovely to hear.', { coachPhotoURL: null }),
  ],
  'ChatRowRenderer: times': [1 / 60, 20, 50, 24 * 10, 24 * 40].map(hours =>
    message('Your supplies are on their way.', { sentOn: new Date(Date.now() - hours * HOUR_MS) }),
  ),
  'ChatRowRenderer: photos': [
    message('', { ...own, pictureURLs: photo }),
    message('This plate is a good example.', { pictureURLs: photo }),
  ],
  'ChatRowRenderer: on its way': [unsent('I had eggs for breakfast.'), unsent('', { pictureURLs: photo })],
  'ChatRowRenderer: not sent': [
    unsent('I had eggs for breakfast.', { state: 'failed' }),
    unsent('', { state: 'failed', pictureURLs: photo }),
    message('Can I swap the rice?', { ...own, error: 'Not delivered' }),
    unsent('Skip', { state: 'failed', conversationDialogId: 1 }),
  ],
  'ChatRowRenderer: links and long words': [
    message('Read www.example.com/walks?after=dinner or write to care@example.com.\nSee you on Monday!'),
    message('I found https://example.com/recipes/spinach-omelette.', own),
    message(LONG_WORD),
    message(LONG_WORD, own),
  ],
  'ChatRowRenderer: what the assistant has found': [
    message('', { ...bot, assistantSearchData: FOUND }),
    message('', { ...bot, isLoading: true }),
  ],
  'ChatRowRenderer: dialogs': [
    message('Would you like to add this to your food log?', { ...bot, assistantDialogData: FormDialogData }),
    message('Shall I remind you tomorrow?', {
      ...bot,
      assistantDialogData: { ...StructuredOptionDialogData, expiresOn: '2026-01-01T00:00:00' },
    }),
    message('Tell us about your lunch.', { ...bot, assistantDialogData: FormOnlyDialogData }),
  ],
}

/**
 * Turns each labelled list into a function that renders it, so the labels above become the sample
 * names. A new list needs no further entry here.
 */
export const chatRows: Page = {
  title: 'App: messages of the chat, the lines below them',
  largestFont: 1.4,
  samples: {
    ...Object.fromEntries(
      Object.entries(samples).map(([label, rows]) => [label, () => <Rows rows={rows} />]),
    ),
    // The error is a constant, so the line stays after load has finished and can be pressed again.
    LoadErrorLine: () => (
      <LoadErrorLine error="We were unable to load your chat history" load={() => wait(2000)} />
    ),
    UrgencyBanner: () => <UrgencyBanner />,
  },
}
