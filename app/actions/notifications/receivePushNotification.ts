import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { push, type PushNotification } from '@zelto/platform/push'
import { type AsyncAction } from '../../store/actions'
import { receivePushNotifications } from '../../store/creators/notifications'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { handleOpenURL } from '../links'

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Adds a notification that has arrived while the app is open to the store, and shows its number, if any, on the app's icon. */
const addNotification =
  ({ badge, data }: PushNotification): AsyncAction<Promise<void>> =>
  async dispatch => {
    // The back end sets `e` on notifications that an open app has to ignore. It doesn't say which ones these are.
    if (data.e) return
    const time = Number(data.time) || Date.now()
    dispatch(receivePushNotifications({ url: textOf(data.url), time }, badge))
    if (badge !== undefined) await push.setBadge(badge)
  }

/** Handles a push notification: opens its link if the person has pressed it, or else adds it to the store. */
export const receivePushNotification =
  (notification: PushNotification): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const path = textOf(notification.data.path)
    // The reports contain only the path, because the texts of a notification are private.
    const extra = { filePath: 'app/actions/notifications', deepLinkPathData: withoutSecrets(path) }
    captureMessage('push-notification', { extra })
    try {
      if (notification.foreground) {
        await dispatch(addNotification(notification))
        return
      }
      const url = /^(\/|http)/.test(path) ? path : `/${path}`
      await handleOpenURL({ url, isLoggedIn: selectIsLoggedIn(getState()) })
    } catch (error) {
      captureException(error, { extra })
    }
  }
