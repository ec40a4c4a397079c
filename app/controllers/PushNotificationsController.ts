import { push } from '@zelto/platform/push'
import { useEffect } from 'react'
import { updateNotificationBadgeCount } from '../actions/notifications/badge'
import { registerPushNotifications } from '../actions/notifications/binding'
import { comparePushNotificationSettings, offerPushNotifications } from '../actions/notifications/permission'
import { receivePushNotification } from '../actions/notifications/receivePushNotification'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsRegisteredForPushNotifications } from '../store/slices/notifications'

const configurePushNotifications = () =>
  push.start({
    onToken: token => void currentStore().dispatch(registerPushNotifications(token)),
    onNotification: notification => void currentStore().dispatch(receivePushNotification(notification)),
  })

// This module is loaded once Login is shown. A notification that has opened the app waits in the push library until then.
configurePushNotifications()

/** Keeps the binding of this phone and the number on the app's icon in line with what the system allows. */
export const PushNotificationsController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isRegistered = useSelector(selectIsRegisteredForPushNotifications)
  useEffect(() => void dispatch(offerPushNotifications()), [dispatch])
  // Also after the system has asked for the permission: its question takes the app out of the foreground.
  useEffect(() => {
    if (isForegrounded) void dispatch(comparePushNotificationSettings())
  }, [isForegrounded, dispatch])
  useEffect(() => {
    if (isForegrounded) void dispatch(updateNotificationBadgeCount(isRegistered ? undefined : 0))
  }, [isForegrounded, isRegistered, dispatch])
  return null
}
