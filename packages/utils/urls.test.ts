import { addSearchParam } from './urls'

test.each([
  ['https://example.com', 'https://example.com?w=a%26b'],
  ['https://example.com/a?w=1#top?', 'https://example.com/a?w=1&w=a%26b#top?'],
  // A signature covers these characters, so they must not change.
  ['https://example.com/a b?X=a%2fb+c%20d&sign=~', 'https://example.com/a b?X=a%2fb+c%20d&sign=~&w=a%26b'],
  ['picture.png', 'picture.png'],
])('a parameter is added to %s, and the rest stays', (url, extended) => {
  expect(addSearchParam(url, 'w', 'a&b')).toBe(extended)
})
