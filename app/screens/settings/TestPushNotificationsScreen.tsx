/*
 * Builds a list of buttons from `testNotifications`. A press passes the title, body and path of
 * one entry, together with the id of the user in the store, to `sendTestNotification`. A new entry
 * in that array therefore gets its button without a change here.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet } from 'react-native'
import { sendTestNotification } from '../../api/sendTestNotification'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUserId } from '../../store/slices/user'
import { testNotifications } from './testNotifications'

const styles = StyleSheet.create({ column: { gap: Space[4], paddingVertical: Space[6] } })

/** For developers: a button for each kind of notification, which sends one to their own phone. */
const TestPushNotificationsScreen = ({ componentId }: ScreenProps) => {
  // Comes before the selector on every render, as hooks must keep their order.
  useMainScreen(componentId)
  const userId = useSelector(selectUserId)
  // `label` is split off for the button and the rest is what gets sent. Its `id` is also the React
  // key, so two entries with the same label would clash.
  return (
    <ScrollView>
      <ContentColumn style={styles.column}>
        {testNotifications.map(({ label, ...notification }) => (
          <AppButton
            key={label.id}
            labelMessage={label}
            onPress={() => sendTestNotification(notification, userId)}
          />
        ))}
      </ContentColumn>
    </ScrollView>
  )
}
TestPushNotificationsScreen.options = {
  topBar: { visible: true, title: { text: messages.testNotificationsButton } },
}

export default TestPushNotificationsScreen
