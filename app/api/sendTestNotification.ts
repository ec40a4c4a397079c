import { noop } from '@zelto/utils/noop'
import { type PushTestRequest } from '@zelto/wire/pushTest'
import { PUSH_SERVICE } from '../settings'
import { pushPlatform } from './deviceBinding'

export interface TestNotification {
  title: string
  body: string
  /** The link that the notification opens. */
  path: string
}

/** Asks the push service to send a notification to this person, for the debug menu. Failures are ignored: then none arrives. */
export const sendTestNotification = ({ path, ...texts }: TestNotification, userId: number | null) => {
  const { url, serviceId, appName } = PUSH_SERVICE
  if (!url) return
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' }
  const body: PushTestRequest = {
    message: { badge: 1, ...texts, data: { path, time: new Date().toISOString() } },
    notify_service_id: serviceId,
    notify_app_name: appName,
    platform: pushPlatform,
    user_id: userId,
  }
  fetch(`${url}/v1/push_notification/push_notifications`, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  }).catch(noop)
}
