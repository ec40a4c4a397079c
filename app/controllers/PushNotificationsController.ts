import { push } from '@zelto/platform/push'
import { useEffect } from 'react'
import { updateNotificationBadgeCount } from '../actions/notifications/badge'
import {
  comparePushNotificationSettings,
  offerPushNotifications,
  retryFailedRegistration,
} from '../actions/notifications/permission'
import { receivePushNotification } from '../actions/notifications/receivePushNotification'
import { registerPushNotifications } from '../actions/notifications/registration'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import {
  selectIsRegisteredForPushNotifications,
  selectPushNotificationAddress,
} from '../store/slices/notifications'

// Outside of the component, because the listeners can't be removed: each mount would add others. They are added when this module
// is imported, and the push library keeps a notification that has opened the app until then. The store is only needed when one
// of them is called.
const configurePushNotifications = () =>
  push.start({
    onToken: token => void currentStore().dispatch(registerPushNotifications(token)),
    onNotification: notification => void currentStore().dispatch(receivePushNotification(notification)),
  })
configurePushNotifications()

/** The pause before the first further attempt to register this phone. Each later pause is twice as long as the one before. */
const FIRST_PAUSE_MS = 60_000

/** Calls the function after a minute, after two more, after four more, and so on. Returns the function that stops this. */
const callMoreAndMoreRarely = (call: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const callAfter = (pauseMs: number) => {
    timer = setTimeout(() => {
      call()
      callAfter(2 * pauseMs)
    }, pauseMs)
  }
  callAfter(FIRST_PAUSE_MS)
  return () => clearTimeout(timer)
}

/**
 * Offers push notifications to the person. Then it checks at each return to the app whether the system still allows them, and
 * updates the registration of this phone and the number on the app's icon.
 */
export const PushNotificationsController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isRegistered = useSelector(selectIsRegisteredForPushNotifications)
  // Also true right after a login, while the registration of the last session is being repeated.
  const mayHaveNotifications = useSelector(selectPushNotificationAddress) !== null || isRegistered

  useEffect(() => void dispatch(offerPushNotifications()), [dispatch])

  // The system's own question about the permission takes the app out of the foreground, so this also runs after the answer.
  useEffect(() => {
    if (!isForegrounded) return undefined
    void dispatch(comparePushNotificationSettings())
    return callMoreAndMoreRarely(() => void dispatch(retryFailedRegistration()))
  }, [isForegrounded, dispatch])

  useEffect(() => {
    if (!isForegrounded) return
    if (mayHaveNotifications) {
      // On iOS, notifications change the number on the icon by themselves. Without a count, this copies the number into the store.
      // Android doesn't tell the number, so nothing happens there.
      void dispatch(updateNotificationBadgeCount())
    } else {
      // Without notifications the number would never change again, so it is removed.
      void dispatch(updateNotificationBadgeCount(0))
    }
  }, [isForegrounded, mayHaveNotifications, dispatch])
  return null
}
