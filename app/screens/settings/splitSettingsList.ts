import { type UserSetting } from '@zelto/wire/userSettings'

const isOfActionList = ({ name }: UserSetting) => name.startsWith('notification:action-list')

/** Returns two lists: first the notification settings of the community, then those of the action list. */
export const splitSettingsList = (settings: UserSetting[]) =>
  [settings.filter(setting => !isOfActionList(setting)), settings.filter(isOfActionList)] as const
