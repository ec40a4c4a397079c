/*
 * Checks when `MessageTimestamp` shows the time beside an error, and what it says for a time in
 * the future.
 */
import { render, screen } from '@testing-library/react-native'
import { intlFor } from '@zelto/utils/messages'
import { RawIntlProvider } from 'react-intl'
import { MessageTimestamp } from './MessageTimestamp'

/**
 * The language is fixed because the tests look for English words.
 */
const renderTime = (sentOn: Date, error: string | null) =>
  render(
    <RawIntlProvider value={intlFor('en')}>
      <MessageTimestamp sentOn={sentOn} isToUser={false} error={error} />
    </RawIntlProvider>,
  )

test.each([
  ['alone on the same day', 0, 0],
  ['with its time on another day', 2, 1],
])('why a message was not sent stands %s', (_name, daysAgo, times) => {
  const sentOn = new Date(Date.now() - daysAgo * 24 * 60 * 60_000)
  renderTime(sentOn, 'Not sent')
  screen.getByText('Not sent')
  // `queryAllByText` gives an empty list where `getByText` would throw, so zero matches can be
  // checked, too.
  expect(screen.queryAllByText(/ago/)).toHaveLength(times)
})

test('a message that has just come is never from the future, though the clock of the phone is slow', () => {
  renderTime(new Date(Date.now() + 20_000), null)
  expect(screen.getByText('less than a minute ago')).toBeTruthy()
})
