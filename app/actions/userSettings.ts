import { isRecord } from '@zelto/utils/values'
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { type AsyncAction } from '../store/actions'
import { receiveActionListSetting, receiveUserSettings } from '../store/creators/userSettings'
import { ACTION_LIST_REMINDERS } from '../store/slices/userSettings'
import { load } from './load'
import {
  ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT,
  USER_COMMUNITY_SETTINGS_ENDPOINT,
} from './saveUserSetting'
import { watchSavesDuringLoad } from './settingSaves'

/** Loads the settings for notifications about the community. */
export const fetchCommunitySettings = () => {
  const isUpToDate = watchSavesDuringLoad()
  return load({
    run: api => api.get<UserSetting[]>(`${USER_COMMUNITY_SETTINGS_ENDPOINT}?type=preference`, Array.isArray),
    success: settings => receiveUserSettings(settings.filter(({ name }) => isUpToDate(name))),
  })
}

/** Loads whether the person wants reminders of their action list. */
export const fetchActionListSettings = () => {
  const isUpToDate = watchSavesDuringLoad()
  return load({
    run: api => api.get<ActionListSettingAnswer>(ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT, isRecord),
    success:
      (answer): AsyncAction =>
      dispatch => {
        if (isUpToDate(ACTION_LIST_REMINDERS)) dispatch(receiveActionListSetting(answer))
      },
  })
}

/** Loads all notification settings. Resolves to false if one of the two requests has failed. */
export const fetchUserSettings = (): AsyncAction<Promise<boolean>> => async dispatch => {
  const results = await Promise.all([dispatch(fetchCommunitySettings()), dispatch(fetchActionListSettings())])
  return results.every(Boolean)
}
