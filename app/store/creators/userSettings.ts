/*
 * Builds the actions that bring the person's settings and the setting of the action list into the
 * store.
 */
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/**
 * Null is allowed here, unlike in `changeUserSettings`, so a reducer must handle it.
 */
export const receiveUserSettings = creator(
  ActionType.GET_USER_SETTINGS_SUCCESS,
  (settings: UserSetting[] | null) => ({ settings }),
)
export const receiveActionListSetting = creator(
  ActionType.GET_ACTION_LIST_SETTINGS_SUCCESS,
  (setting: ActionListSettingAnswer) => ({ setting }),
)
/** The settings after the patient has switched one of them. */
export const changeUserSettings = creator(
  ActionType.TOGGLE_COMMUNITY_NOTIFICATION_SETTING,
  (settings: UserSetting[]) => ({ settings }),
)
