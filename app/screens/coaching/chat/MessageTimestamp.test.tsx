import { render, screen } from '@testing-library/react-native'
import { intlFor } from '@zelto/utils/messages'
import { RawIntlProvider } from 'react-intl'
import { MessageTimestamp } from './MessageTimestamp'

test.each([
  ['alone on the same day', 0, 0],
  ['with its time on another day', 2, 1],
])('why a message was not sent stands %s', (_name, daysAgo, times) => {
  const sentOn = new Date(Date.now() - daysAgo * 24 * 60 * 60_000)
  render(
    <RawIntlProvider value={intlFor('en')}>
      <MessageTimestamp sentOn={sentOn} isToUser={false} error="Not sent" />
    </RawIntlProvider>,
  )
  screen.getByText('Not sent')
  expect(screen.queryAllByText(/ago/)).toHaveLength(times)
})
