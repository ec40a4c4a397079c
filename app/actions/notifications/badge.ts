import { captureException } from '@zelto/platform/crashReporter'
import { push } from '@zelto/platform/push'
import { type AsyncAction } from '../../store/actions'
import { updateNotificationBadgeCountAction } from '../../store/creators/notifications'

/** Sets the number on the app's icon. Without a count it only reads that number, where the system allows it. */
export const updateNotificationBadgeCount =
  (count?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    try {
      if (count !== undefined) await push.setBadge(count)
      const badge = count ?? (await push.getBadge())
      if (badge !== undefined) dispatch(updateNotificationBadgeCountAction(badge))
    } catch (error) {
      captureException(error)
    }
  }
