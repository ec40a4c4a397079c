/*
 * Checks that the avatar sends the token with its picture only when the picture comes from the
 * website set by `bindWebsiteUrl`.
 */
import { render, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import AuthAvatar from './AuthAvatar'
import { bindWebsiteUrl } from './websiteUrl'

// The bound website outlives a test, so it is reset.
afterEach(() => bindWebsiteUrl(() => undefined))

// Another host, plain http, a host that merely begins with the website's name, and no website at
// all each withhold the token.
test.each([
  ['https://my.example.com', 'https://my.example.com/coach.png', true],
  ['https://my.example.com', 'https://pictures.example.com/coach.png', false],
  ['https://my.example.com', 'http://my.example.com/coach.png', false],
  ['https://my.example.com', 'https://my.example.com.evil.example/coach.png', false],
  [undefined, 'https://my.example.com/coach.png', false],
])('with the website %s the token goes to %s: %s', (website, source, isSent) => {
  bindWebsiteUrl(() => website)
  render(<AuthAvatar source={source} authToken="secret" />)
  const { uri, headers } = screen.UNSAFE_getByType(Image).props.source
  expect({ uri, headers }).toEqual({ uri: source, headers: isSent ? { Authorization: 'secret' } : undefined })
})
