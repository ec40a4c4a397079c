/*
 * Follows one app process through several windows, in a single test because the known links and
 * the launch link's flag live in module variables and carry over from step to step. The order of
 * the steps therefore matters.
 */
import { Linking, NativeModules } from 'react-native'
import { incomingLinks } from '.'
import * as name from '../name'

test('each link that has opened the app is passed on once, but on Android again for a new window', async () => {
  const listener = jest.fn()
  const getInitialURL = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null)
  await incomingLinks.handleInitialLink(listener)
  expect(listener).not.toHaveBeenCalled()

  // Pressed while the app runs, and nobody listens any more.
  incomingLinks.onLink(() => {})()
  // The first subscription is the recorder, which `onLink` adds before the caller's listener and
  // never removes. It still remembers this link, so the call below passes nothing on.
  jest.mocked(Linking.addEventListener).mock.calls[0]![1]({ url: 'https://my.example.com/skills' })
  getInitialURL.mockResolvedValue('https://my.example.com/skills')
  await incomingLinks.handleInitialLink(listener)

  getInitialURL.mockResolvedValue('https://my.example.com/today')
  await incomingLinks.handleInitialLink(listener)
  await incomingLinks.handleInitialLink(listener)
  // Clears nothing before `isAndroid` is mocked, so the link stays known.
  incomingLinks.handleNewWindow()
  await incomingLinks.handleInitialLink(listener)
  expect(listener.mock.calls).toEqual([['https://my.example.com/today']])

  jest.spyOn(name, 'isAndroid').mockReturnValue(true)
  incomingLinks.handleNewWindow()
  await incomingLinks.handleInitialLink(listener)
  await incomingLinks.handleInitialLink(listener)
  expect(listener).toHaveBeenCalledTimes(2)

  // The app's own module may know a link that the system doesn't tell.
  NativeModules.LinkModule = {
    getInitialURL: (call: (link: string) => void) => call('zeltohealth://history'),
  }
  getInitialURL.mockRejectedValue(new Error('No activity'))
  // The module's link is passed on before the rejection. In the second round `knownLinks` is empty
  // again, but `isReported` still holds the link back.
  for (let times = 0; times < 2; times++) {
    await expect(incomingLinks.handleInitialLink(listener)).rejects.toThrow('No activity')
    incomingLinks.handleNewWindow()
  }
  expect(listener.mock.calls.slice(2)).toEqual([['zeltohealth://history']])
})
