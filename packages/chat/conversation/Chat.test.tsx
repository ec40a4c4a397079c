/*
 * Renders a whole `Chat` in its provider and checks what a person sees after time passes, messages
 * arrive, or something is pressed or scrolled. Tests that rerender keep the state of the items
 * whose `id` stays the same. The last test calls `relativeTime` directly, with a fixed current
 * time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { NavigationContext } from '../NavigationContext'
import { FormDialogData, MultiMessageData } from '../samples/dialogs'
import { Chat } from './Chat'
import { ChatProvider } from './ChatProvider'
import { type ConversationMessage } from './ConversationMessage'
import { relativeTime } from './relativeTime'

/**
 * `more` is spread last and replaces whole fields, so a test that passes `content` has to repeat
 * the text in it.
 */
const messageOf = (
  id: number,
  text: string,
  more: Partial<ConversationMessage> = {},
): ConversationMessage => ({
  type: 'chatbot',
  author: {},
  content: { text, pictures: [] },
  id,
  sentOn: '2023-02-22T16:12:30.745106+00:00',
  state: 'unread',
  userId: 1,
  ...more,
})
const navigate = jest.fn()
const chatOf = (messages: ConversationMessage[]) => (
  <IntlProvider locale="en">
    <NavigationContext value={navigate}>
      <ChatProvider coach={{ fullname: 'Maria Lindqvist' }} messages={messages}>
        <Chat />
      </ChatProvider>
    </NavigationContext>
  </IntlProvider>
)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the parts of a new message come one by one, until another message follows', () => {
  const arriving = messageOf(1, 'All of it', { assistantDialogData: MultiMessageData })
  // The texts and the placeholders, in this order: [1, 1] means that one part is shown and the
  // next is pending.
  const shown = () => [
    screen.queryAllByTestId('chat-text').length,
    screen.queryAllByTestId('placeholder').length,
  ]
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
  const { rerender } = render(chatOf([arriving]))
  expect(shown()).toEqual([0, 1])
  // The first part takes 3000 ms: after 2999 there is still only the placeholder, and one more
  // millisecond swaps it for the text.
  wait(2999)
  expect(shown()).toEqual([0, 1])
  wait(1)
  expect(shown()).toEqual([1, 0])
  wait(1000)
  expect(shown()).toEqual([1, 1])
  // The second message ends the waiting: all 4 texts of the first appear at once, and "Hello"
  // makes 5.
  rerender(chatOf([arriving, messageOf(2, 'Hello')]))
  expect(shown()).toEqual([5, 0])
  // A new `id` is a new key in the list, so the item mounts afresh and its parts start from the
  // beginning. Stepping by seconds lets React render in between.
  rerender(chatOf([{ ...arriving, id: 3 }]))
  for (let second = 0; second < 15; second++) wait(1000)
  expect(shown()).toEqual([4, 0])
})

test('only the last message offers the options of a short dialog', () => {
  const asking = messageOf(1, 'Hello', { assistantDialogData: FormDialogData })
  const { rerender } = render(chatOf([asking]))
  expect(screen.getByText('Skip')).toBeTruthy()
  // The text holds a backslash and an "n", not a line break; the chat is expected to turn them
  // into one.
  rerender(chatOf([asking, messageOf(2, 'Read\\n[this](/weekly_summary)')]))
  expect(screen.queryByText('Skip')).toBeNull()
  expect(screen.getByText('Read\nthis')).toBeTruthy()
  fireEvent.press(screen.getByText('this'))
  expect(navigate).toHaveBeenCalledWith('/weekly_summary')
})

test('a press on a picture shows it in full, and the next press closes it', () => {
  render(chatOf([messageOf(1, 'Lunch', { content: { text: 'Lunch', pictures: ['a.jpg', 'b.jpg'] } })]))
  expect(screen.queryByText('Lunch')).toBeNull()
  fireEvent.press(screen.getByTestId('thumbnail-image-b.jpg'))
  expect(screen.getByTestId('fullsize-image').props.source.uri).toBe('b.jpg')
  fireEvent.press(screen.getByTestId('modal-close'))
  expect(screen.queryByTestId('fullsize-image')).toBeNull()
})

test('the coach goes while a long list is scrolled, but not where the list would then fit', () => {
  render(chatOf([messageOf(1, 'Hello')]))
  const isShownAt = (y: number, contentHeight: number) => {
    const sizes = { contentSize: { height: contentHeight }, layoutMeasurement: { height: 600 } }
    fireEvent.scroll(screen.getByTestId('chat-list'), { nativeEvent: { contentOffset: { y }, ...sizes } })
    return !!screen.queryByText('See care team')
  }
  // Content of 650 exceeds the list's 600 by only 50, less than the banner's height of 80, so the
  // coach stays. With 2000 the offset decides: 11 hides the banner, 10 brings it back.
  expect([isShownAt(50, 650), isShownAt(50, 2000), isShownAt(11, 2000), isShownAt(10, 2000)]).toEqual([
    true,
    false,
    false,
    true,
  ])
})

test('times are told by the day of the calendar', () => {
  // One o'clock at night, to tell calendar days from hours: 11:05 PM of the day before is less
  // than two hours ago, yet it is "Yesterday".
  const wednesday = new Date(2023, 1, 22, 1)
  const times = [-8, -6, -2, -1, 0, 1, 6, 7].map(days =>
    relativeTime(new Date(2023, 1, 22 + days, 23, 5).toISOString(), wednesday),
  )
  expect(times).toEqual([
    'Tue Feb 14, 2023 at 11:05 PM',
    'Last Thursday at 11:05 PM',
    'Last Monday at 11:05 PM',
    'Yesterday at 11:05 PM',
    'Today at 11:05 PM',
    'Tomorrow at 11:05 PM',
    'Tuesday at 11:05 PM',
    'Wed Mar 1, 2023 at 11:05 PM',
  ])
})
