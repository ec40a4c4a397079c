import { messages } from '@zelto/translations/messages'
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { type PAClient } from '../api/PAClient'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { ACTION_LIST_REMINDERS } from '../store/slices/userSettings'
import { load } from './load'
import { loginErrorHandler, dialogErrorHandler } from './statusHandlers'

export const USER_COMMUNITY_SETTINGS_ENDPOINT = '/api/v1/user_settings'
export const ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT =
  '/api/v1/user/patient_system_properties/action_list_notifications_enabled'

const postCommunitySetting = (api: PAClient, { name, value }: UserSetting) =>
  api.post(USER_COMMUNITY_SETTINGS_ENDPOINT, { name, value } satisfies UserSetting)

/** The reminders of the action list have an endpoint of their own. */
const putActionListSetting = (api: PAClient, { value }: UserSetting) =>
  api.put(ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT, {
    action_list_notifications_enabled: value === 'enabled',
  } satisfies ActionListSettingAnswer)

/**
 * Saves a setting, and resolves to whether that has succeeded. A failure only shows an error if the switch still has this value:
 * a person who has switched back during the request no longer needs it to be saved.
 */
export const saveUserSetting =
  (setting: UserSetting): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const isStillSelected = () => getState().userSettings.settings[setting.name]?.value === setting.value
    return dispatch(
      load({
        run: api =>
          setting.name === ACTION_LIST_REMINDERS
            ? putActionListSetting(api, setting)
            : postCommunitySetting(api, setting),
        failure:
          (text): AsyncAction =>
          dispatch => {
            if (isStillSelected()) dispatch(alertError(text))
          },
        defaultText: messages.settingNotSaved,
        // Either handler ends the session after a 401. Only the first one can also open an error dialog.
        handleStatus: status => (isStillSelected() ? dialogErrorHandler(status) : loginErrorHandler(status)),
      }),
    )
  }
