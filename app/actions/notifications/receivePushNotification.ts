import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { push, type PushNotification } from '@zelto/platform/push'
import { type AsyncAction } from '../../store/actions'
import { receivePushNotifications } from '../../store/creators/notifications'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { handleOpenURL } from '../links'

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Follows the link of a notification that the person has opened, and keeps one that arrives while the app is open. */
export const receivePushNotification =
  ({ foreground, message, badge, data }: PushNotification): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const path = textOf(data.path)
    // Its texts are between the patient and the clinic.
    const extra = { filePath: 'app/actions/notifications', deepLinkPathData: withoutSecrets(path) }
    captureMessage('push-notification', { extra })
    try {
      if (!foreground) {
        const url = /^(\/|http)/.test(path) ? path : `/${path}`
        await handleOpenURL({ url, isLoggedIn: selectIsLoggedIn(getState()) })
      } else if (!data.e) {
        const time = Number(data.time) || Date.now()
        dispatch(receivePushNotifications({ text: message, url: textOf(data.url), time }, badge))
        await push.setBadge(badge)
      }
    } catch (error) {
      captureException(error, { extra })
    }
  }
