/*
 * Checks how `push` translates the notification library's events, permissions and token request.
 * The library's functions are mocks, so the tests take the listeners that `start` registers and
 * call them by hand, as the system would.
 */
import { readFileSync } from 'node:fs'
import * as Notifications from 'expo-notifications'
import { push } from '.'
import * as name from '../name'

const library = jest.mocked(Notifications)

/**
 * `request` is spread last, so a `content` given there replaces the default one as a whole.
 */
const notification = (identifier: string, request: object, date = 1) =>
  ({ date, request: { identifier, content: { body: 'Hello', badge: null }, ...request } }) as never

test('notifications are the same on both systems, and the one that has opened the app comes once', () => {
  const trigger = { type: 'push', payload: { path: 'chat' } }
  const opened = notification('a', { trigger })
  library.getLastNotificationResponse.mockReturnValue({ notification: opened } as never)
  const onNotification = jest.fn()
  push.start({ onToken: jest.fn(), onNotification })
  const open = library.addNotificationResponseReceivedListener.mock.calls[0]![0]
  // `start` has already reported this one through `getLastNotificationResponse`. Identifier and
  // date are the same, so it is dropped, while the next has date 2 and comes through.
  open({ notification: opened } as never)
  // The next message, whose sender gives all of them one id.
  open({ notification: notification('a', { trigger }, 2) } as never)
  const arrive = library.addNotificationReceivedListener.mock.calls[0]![0]
  arrive(notification('b', { trigger: null, content: { body: null, badge: 3, data: { e: '1' } } }))
  expect(onNotification.mock.calls).toEqual([
    [{ foreground: false, message: 'Hello', badge: undefined, data: { path: 'chat' } }],
    [{ foreground: false, message: 'Hello', badge: undefined, data: { path: 'chat' } }],
    [{ foreground: true, message: '', badge: 3, data: { e: '1' } }],
  ])
})

// On iOS `allowsAlerts` needs an explicit true, so both false and null give false. Without `ios`
// it follows `isGranted`.
test.each([
  ['only a number on the icon', { status: 'granted', ios: { allowsAlert: false } }, true, false],
  ['everything on Android', { status: 'granted' }, true, true],
  ['nothing yet', { status: 'undetermined', ios: { allowsAlert: null } }, false, false],
])('the system allows %s', async (_name, status, isGranted, allowsAlerts) => {
  library.getPermissionsAsync.mockResolvedValue(status as never)
  expect(await push.getPermission()).toEqual({ isGranted, allowsAlerts })
})

test('Android gets the channel that it shows notifications in before it gives the token', async () => {
  jest.spyOn(name, 'isAndroid').mockReturnValue(true)
  const calls: unknown[] = []
  library.setNotificationChannelAsync.mockImplementation(async (...channel) => calls.push(channel) as never)
  library.getDevicePushTokenAsync.mockImplementation(async () => calls.push('token') as never)
  await push.requestToken('Messages')
  // Read from the app's configuration, so the test fails if the channel's id in the code and the
  // default there differ.
  const id = /"defaultChannel": "(.+)"/.exec(readFileSync('app/app.json', 'utf8'))?.[1]
  expect(calls).toEqual([[id, { name: 'Messages', importance: 6, enableVibrate: true }], 'token'])
})
