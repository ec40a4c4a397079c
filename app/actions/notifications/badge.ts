import { captureException } from '@zelto/platform/crashReporter'
import { push } from '@zelto/platform/push'
import { type AsyncAction } from '../../store/actions'
import { updateNotificationBadgeCountAction } from '../../store/creators/notifications'

/**
 * Copies the number on the app's icon into the store, after changing it to `count` if that is given. Android can't read the
 * number, so without a `count` nothing happens there.
 */
export const updateNotificationBadgeCount =
  (count?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    try {
      if (count !== undefined) await push.setBadge(count)
      const shownCount = count ?? (await push.getBadge())
      if (shownCount !== undefined) dispatch(updateNotificationBadgeCountAction(shownCount))
    } catch (error) {
      captureException(error)
    }
  }
