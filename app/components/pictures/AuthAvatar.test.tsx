/*
 * Checks which picture addresses receive the token when `AuthAvatar` renders them, by reading the
 * source that reaches the `Image`. Scheme and whole host must match the website: `http` or a host
 * that merely begins with the same name gets none.
 */
import { render, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import { UrlEnvironment } from '../../store/urlEnvironments'
import { testStore } from '../../testing/testStore'
import AuthAvatar from './AuthAvatar'

test.each([
  ['https://my.example.com', 'https://my.example.com/coach.png', true],
  ['https://my.example.com', '/coach.png', true],
  ['https://my.example.com', 'https://pictures.example.com/coach.png', false],
  ['https://my.example.com', 'http://my.example.com/coach.png', false],
  ['https://my.example.com', 'https://my.example.com.evil.example/coach.png', false],
])('with the website %s the token goes to %s: %s', (website, source, isSent) => {
  const config = { websiteURL: website, enrollmentURL: '', urlEnvironment: UrlEnvironment.PRODUCTION }
  testStore({ config })
  render(<AuthAvatar source={source} authToken="secret" />)
  const { uri, headers } = screen.UNSAFE_getByType(Image).props.source
  expect({ uri, headers }).toEqual({
    uri: new URL(source, website).href,
    headers: isSent ? { Authorization: 'secret' } : undefined,
  })
})
