/*
 * Presents two benefits of notifications and two ways out. Both close the modal and switch off the
 * preference that allows it to be shown. Enabling then starts the action for the notification
 * preference, while cancelling opens a dialog that explains how to do it later.
 */
import { Button } from '@zelto/components/buttons/Button'
import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { tID } from '@zelto/utils/testId'
import { FormattedMessage } from 'react-intl'
import { ScrollView, StyleSheet, View } from 'react-native'
import { setPushNotificationsPreference } from '../../actions/notifications/permission'
import ActionBar, { MAX_ACTION_SCALE } from '../../components/layout/ActionBar'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { dismissPushNotifcationsPermissionModal } from '../../navigation/modals'
import { navigateToSettings } from '../../navigation/screens'
import { useModalScreen } from '../../navigation/screenTracking'
import { setCanShowPushNotificationPermissionsModal } from '../../store/creators/appPreferences'
import { useDispatch } from '../../store/hooks'
import { AppIconWithBubble } from './AppIconWithBubble'

/**
 * `flexGrow` lets short content fill the height, while long or enlarged text scrolls. `flex: 1` on
 * the text makes it wrap in the space beside the checkmark instead of running past the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { flexGrow: 1 },
  column: { justifyContent: 'center', gap: Space[7], paddingVertical: Space[8] },
  header: { alignItems: 'center', gap: Space[6] },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Space[5] },
  text: { flex: 1 },
})

const Benefit = ({ message }: { message: MessageDescriptor }) => (
  <View style={styles.benefit}>
    <FontIcon name="icon-checkmark" size={35} color={Colors.success} />
    <AppText message={message} style={styles.text} />
  </View>
)

/**
 * Needs nothing from the component, so it can run while the modal is closing. The second button
 * has only a label, and no action of its own.
 */
const showHowToEnableLater = () =>
  showDialog({
    title: messages.notificationsDisabledTitle,
    message: messages.notificationsDisabled,
    buttons: [{ label: messages.openSettings, onPress: () => navigateToSettings() }, { label: messages.ok }],
  })

/** Says what notifications are good for, before the system asks whether it may show them. */
const PushNotificationPermissionModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const dispatch = useDispatch()
  // Shared by both answers, so a refusal also sets the preference to false. The dismissal isn't
  // awaited: the store changes at once, even while the modal is still on its way out.
  const close = () => {
    void dismissPushNotifcationsPermissionModal()
    dispatch(setCanShowPushNotificationPermissionsModal(false))
  }
  // Closes first, so that whatever the permission action shows doesn't have to compete with this
  // modal. The result isn't awaited here.
  const enable = () => {
    close()
    void dispatch(setPushNotificationsPreference(true))
  }
  // The dialog comes after the call that closes the modal, as its button may lead on to the
  // settings.
  const cancel = () => {
    close()
    showHowToEnableLater()
  }
  // `ActionBar` stands outside the `ScrollView`, so the buttons stay in view however long the text
  // is. The placeholders `SETTINGS` and `MORE` are filled with bold elements, so each translation
  // can place them where its grammar needs them, but must keep their names.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <ContentColumn style={styles.column}>
          <View style={styles.header}>
            <AppIconWithBubble />
            <AppText type="h1" alignment="center" message={messages.pushNotificationsHeader} />
          </View>
          <SeparatedList space={4}>
            <Benefit message={messages.pushNotificationsCoach} />
            <Benefit message={messages.pushNotificationsStats} />
          </SeparatedList>
          <AppText>
            <FormattedMessage
              {...messages.pushNotificationsInstructions}
              values={{
                SETTINGS: <AppText bold message={messages.settings} />,
                MORE: <AppText bold message={messages.more} />,
              }}
            />
          </AppText>
        </ContentColumn>
      </ScrollView>
      <ActionBar onCancel={cancel}>
        <Button
          intent="secondary"
          size="medium"
          labelMessage={messages.enable}
          maxFontSizeMultiplier={MAX_ACTION_SCALE}
          testID={tID('accept-push-button')}
          onPress={enable}
        />
      </ActionBar>
    </View>
  )
}
PushNotificationPermissionModal.options = { topBar: { visible: false } }

export default PushNotificationPermissionModal
