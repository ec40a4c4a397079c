import { Linking } from 'react-native'
import { isOwnAddress, openLink } from '.'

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
  ['https://evil.example/?https://my.example.com', false],
  ['http://localhost:3000/api', false],
  ['//my.example.com/api', false],
  ['/api/v1/goal', false],
])('%s is one of our own: %s', (address, isOwn) => {
  expect(isOwnAddress(address, ['https://my.example.com', 'http://localhost:3011'])).toBe(isOwn)
})
