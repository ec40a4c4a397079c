/*
 * Shows the switch for push notifications, with an error above it and an explanation below. The
 * switch has no state of its own here: a tap dispatches the new preference, and the position is
 * read back from the store. Mounting also dispatches a comparison of the settings.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { View } from 'react-native'
import {
  comparePushNotificationSettings,
  setPushNotificationsPreference,
} from '../../actions/notifications/permission'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectIsRegisteredForPushNotifications,
  selectNotificationsError,
} from '../../store/slices/notifications'
import { SwitchRow } from './SwitchRow'

/**
 * Nested texts flow as one paragraph, so line breaks have to separate them: the first ends the
 * line, the second leaves an empty one.
 */
const BLANK_LINE = '\n\n'

const NotSaved = () => {
  const text = useMessageText(messages.pushPreferencesNotSaved)
  return (
    <AppText {...useAnnounced(text)} color="ironRed700">
      {text}
    </AppText>
  )
}

/** The switch that turns all notifications of the app on or off. */
export const PushNotificationSettings = () => {
  const dispatch = useDispatch()
  const isRegistered = useSelector(selectIsRegisteredForPushNotifications)
  // Turned into a boolean because an empty string before && would itself be rendered in the View,
  // outside a text.
  const hasFailed = !!useSelector(selectNotificationsError)
  // The person may have turned the notifications off in the settings of the phone.
  useEffect(() => void dispatch(comparePushNotificationSettings()), [dispatch])
  // The label's hook is called within this JSX, so its row must stay unconditional to keep the
  // order of hooks.
  return (
    <View>
      {hasFailed && <NotSaved />}
      <SwitchRow
        label={useMessageText(messages.receivePushNotifications)}
        isOn={isRegistered}
        onChange={isOn => void dispatch(setPushNotificationsPreference(isOn))}
      />
      <AppText type="explanatory">
        <AppText type="explanatory" message={messages.pushNotificationSettingsDescription} />
        {BLANK_LINE}
        <AppText type="explanatory" message={messages.pushNotificationSettingsWarning} />
      </AppText>
    </View>
  )
}
