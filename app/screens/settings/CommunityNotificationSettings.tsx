import { whenIdle } from '@zelto/platform/idle'
import { AppText } from '@zelto/theme/AppText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type Loaded, useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type UserSetting } from '@zelto/wire/userSettings'
import { View } from 'react-native'
import { toggleCommunityNotificationSetting } from '../../actions/toggleNotificationSetting'
import { fetchUserSettings } from '../../actions/userSettings'
import SpacedStack from '../../components/layout/SpacedStack'
import { SectionNotLoaded } from '../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../components/notices/SectionSpinner'
import { useDispatch, useSelector } from '../../store/hooks'
import { isOnReversal } from '../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { selectUserSettings } from '../../store/slices/userSettings'
import { settingLabels } from './settingLabels'
import { splitSettingsList } from './splitSettingsList'
import { SwitchRow } from './SwitchRow'

const SettingSwitch = ({ name, value }: UserSetting) => {
  const dispatch = useDispatch()
  // Missing for a setting that this version of the app doesn't know. Its switch works without a label.
  const label = settingLabels[name]
  return (
    <SwitchRow
      label={label ? intlFormatMessage(label) : ''}
      isOn={value === 'enabled'}
      onChange={() => void dispatch(toggleCommunityNotificationSetting(name))}
    />
  )
}

interface GroupProps {
  title: MessageDescriptor
  settings: UserSetting[]
  load: Loaded<true>
}

/** The switches of a group. As long as it has none, the progress of the load or its failure. */
const SettingsGroup = ({ title, settings, load }: GroupProps) => (
  <View>
    <AppText type="h3" message={title} />
    {settings.map(setting => (
      <SettingSwitch key={setting.name} {...setting} />
    ))}
    {!settings.length && load.isLoading && <SectionSpinner />}
    {!settings.length && load.hasFailed && (
      <SectionNotLoaded title={messages.settingsNotLoaded} tryAgain={load.tryAgain} />
    )}
  </View>
)

/**
 * The switches for notifications about the community, and for reminders of the action list. Only patients on the reversal plan
 * have a community. While the settings are being loaded, the switches show those that are already in the store.
 */
export const CommunityNotificationSettings = () => {
  const dispatch = useDispatch()
  const hasCommunity = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const [communitySettings, actionListSettings] = splitSettingsList(useSelector(selectUserSettings))
  const load = useLoad(async () => {
    await whenIdle()
    return dispatch(fetchUserSettings())
  })
  return (
    <SpacedStack space={6}>
      {hasCommunity && (
        <SettingsGroup title={messages.communityNotifications} settings={communitySettings} load={load} />
      )}
      <SettingsGroup title={messages.actionListNotifications} settings={actionListSettings} load={load} />
    </SpacedStack>
  )
}
