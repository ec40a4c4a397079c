/*
 * Passes made-up notifications to `receivePushNotification` and checks what ends up in the store,
 * on the app's icon, in the navigation and in the crash reports. `arrives` stands for one that
 * comes in while the app is in use, `opened` for one that leads the person into the app. The spy
 * on the icon's number and the list of reports are shared by all tests.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { shellState } from '@zelto/platform/navigation/shellState'
import { push } from '@zelto/platform/push'
import { FULL_LOADING_USER_DATA_ROOT, FULL_LOGGED_OUT_ROOT_DATA_LOADED } from '../../navigation/layouts'
import { NavigationRouter } from '../../navigation/router'
import { authSuccess } from '../../store/creators/auth'
import { initialAuthState } from '../../store/slices/auth'
import { testStore } from '../../testing/testStore'
import { receivePushNotification } from './receivePushNotification'

const reports: unknown[] = []
setReportSink((...report) => reports.push(report))
const setBadge = jest.spyOn(push, 'setBadge')

const arrives = { foreground: true, message: 'Ana wrote to you', badge: 3, data: {} }
const opened = (path?: string) => ({
  foreground: false,
  message: 'Ana wrote to you',
  badge: 0,
  data: { path },
})

test('a notification that arrives is kept without its text, and its number is shown on the icon', async () => {
  const { dispatch, getState } = testStore()
  await dispatch(receivePushNotification({ ...arrives, data: { url: '/chat', time: '17' } }))
  // Without a link in its data, this one changes nothing: the list keeps one entry, and the number
  // stays 3 instead of becoming 5.
  await dispatch(receivePushNotification({ ...arrives, badge: 5, data: { e: '1' } }))
  expect(getState().notifications).toMatchObject({
    push: [{ url: '/chat', time: 17 }],
    notificationCount: 3,
  })
  expect(JSON.stringify(getState())).not.toMatch(/Ana/)
  expect(setBadge.mock.calls).toEqual([[3]])
})

test.each([
  ['chat', '/chat'],
  ['/care-plan', '/care-plan'],
  ['https://my.zelto.example/today', 'https://my.zelto.example/today'],
  [undefined, '/'],
])('an opened one with the path %s leads to %s, once Today is there', async (path, link) => {
  const { dispatch } = testStore({ auth: initialAuthState })
  const heldLink = () => shellState.get().pendingProps['/today']?.forwardedUri
  const navigateTo = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
  await dispatch(receivePushNotification(opened(path)))
  expect(heldLink()).toBe(link)

  // A login alone isn't enough. While the layout is still the loading one, a newer link replaces
  // the held one, and nothing navigates yet.
  dispatch(authSuccess('token', 4_000_000_000, 'refresh'))
  NavigationRouter.updateLayout(FULL_LOADING_USER_DATA_ROOT)
  await dispatch(receivePushNotification(opened('loading')))
  expect(heldLink()).toBe('/loading')
  expect(navigateTo).not.toHaveBeenCalled()

  NavigationRouter.updateLayout(FULL_LOGGED_OUT_ROOT_DATA_LOADED)
  await dispatch(receivePushNotification(opened(path)))
  expect(navigateTo).toHaveBeenCalledWith({ id: link }, { isFromOutside: true })
  // Each row expects no navigation at first, so calls from the row before must not remain.
  navigateTo.mockRestore()
})

test('reports hold neither its text nor a secret of its link', async () => {
  // Empties the array in place, because the report sink goes on pushing to this same one.
  reports.length = 0
  const { dispatch } = testStore()
  setBadge.mockRejectedValue(new Error('No icon'))
  await dispatch(receivePushNotification({ ...arrives, data: { path: '/verify_phone/SECRET?a=SECRET' } }))
  // The count makes sure that there are reports to search, as the check for forbidden texts would
  // also pass on an empty list.
  expect(reports).toHaveLength(2)
  expect(JSON.stringify(reports)).toMatch('/verify_phone/…')
  expect(JSON.stringify(reports)).not.toMatch(/SECRET|Ana/)
})
