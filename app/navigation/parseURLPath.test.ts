import { parseURLPath } from './parseURLPath'

const SITE = 'https://www.example.com'

test.each([
  [`${SITE}/api/v1/history?page=2`, '/api/v1/history?page=2'],
  [`${SITE}.attacker.example/api`, null],
  [`${SITE}@attacker.example/api`, null],
  [`${SITE}/to?next=${SITE}/api`, null],
  ['/api/v1/history', null],
  ['', null],
  [undefined, null],
])('the path in %s is %s', (url, path) => {
  expect(parseURLPath(SITE, url)).toBe(path)
})
