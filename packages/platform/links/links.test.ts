/*
 * Runs the link functions on tables of addresses, each row with its expected result. The first
 * table watches the system call behind `openLink`, the second compares addresses with a list of
 * sites, and the third checks what is left of an address in a report.
 */
import { Linking } from 'react-native'
import { isOwnAddress, openLink, withoutSecrets } from '.'

// White space and control characters are dropped before the scheme is read, so " java\nscript:"
// counts as "javascript:" and is refused.
test.each([
  ['https://example.com/a', true],
  ['HTTP://example.com', true],
  ['mailto:care@example.com', true],
  ['tel:+14155550132', true],
  ['sms:+14155550132', true],
  ['zeltohealth://today', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['data:text/html,hello', false],
  ['file:///etc/hosts', false],
  ['intent://scan/#Intent;end', false],
  ['/today', false],
  ['', false],
])('%j is opened: %s', async (address, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  // A refused address makes `openLink` reject. That is swallowed here, because the recorded calls
  // show the result.
  await openLink(address).catch(() => {})
  expect(open.mock.calls).toEqual(isOpened ? [[address]] : [])
  open.mockRestore()
})

test.each([
  ['https://my.example.com/api/v1/goal?x=1', true],
  ['https://MY.example.com', true],
  ['https://my.example.com:443/', true],
  ['http://localhost:3011/api', true],
  ['http://my.example.com/', false],
  ['https://my.example.com.evil.example', false],
  ['https://my.example.com@evil.example/', false],
  ['https://someone@my.example.com/', false],
  // To a browser these are on our site, to an iPhone they aren't.
  [String.raw`https://my.example.com\@evil.example/x.png`, false],
  ['https:my.example.com', false],
  ['https://my.example.com\t@evil.example/', false],
  ['https://my%2eexample.com/', false],
  ['https://evil.example/?https://my.example.com', false],
  ['http://localhost:3000/api', false],
  ['//my.example.com/api', false],
  ['/api/v1/goal', false],
])('%s is on one of our own sites: %s', (address, isOwn) => {
  const notSet = ''
  expect(isOwnAddress(address, ['https://my.example.com', 'http://localhost:3011', notSet])).toBe(isOwn)
})

// A word such as "reset" only counts as a whole segment with another one after it. So
// "how-to-reset" and a final "/reset" stay as they are.
test.each([
  ['https://my.example.com/today?token=SECRET#SECRET', 'https://my.example.com/today'],
  ['https://my.example.com#a?b', 'https://my.example.com'],
  ['https://my.example.com/api/v1/account/confirm/SECRET', 'https://my.example.com/api/v1/account/confirm/…'],
  ['http://localhost:3000/confirm/SECRET/?next=/today', 'http://localhost:3000/confirm/…/'],
  ['/reset/SECRET', '/reset/…'],
  ['/Verify_Phone/SECRET', '/Verify_Phone/…'],
  ['zeltohealth://confirm/SECRET', 'zeltohealth://confirm/…'],
  ['zeltohealth:reset/SECRET', 'zeltohealth:reset/…'],
  ['https://flags.example.com/msdk/evalx/contexts/SECRET', 'https://flags.example.com/msdk/evalx/contexts/…'],
  [
    'https://my.example.com/discover/content/how-to-reset',
    'https://my.example.com/discover/content/how-to-reset',
  ],
  ['/api/v1/password/reset', '/api/v1/password/reset'],
])('%s is reported as %s', (address, reported) => {
  expect(withoutSecrets(address)).toBe(reported)
})
