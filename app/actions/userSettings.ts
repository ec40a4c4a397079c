import { isRecord } from '@zelto/utils/values'
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { addLogoutCleanup } from '../api/logoutCleanups'
import { type AsyncAction } from '../store/actions'
import {
  changeUserSettings,
  receiveActionListSetting,
  receiveUserSettings,
} from '../store/creators/userSettings'
import { ACTION_LIST_REMINDERS } from '../store/slices/userSettings'
import { load } from './load'
import {
  ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT,
  saveUserSetting,
  USER_COMMUNITY_SETTINGS_ENDPOINT,
} from './saveUserSetting'
import { sessionCheck } from './sessionCheck'

type Value = UserSetting['value']

/** The names of the settings that are being saved. */
const pendingSaves = new Set<string>()
/** How many saves of each setting have ended, successful or not. */
const finishedSaves = new Map<string, number>()

// A save that is still pending at a logout must not keep the next person from saving the same setting.
addLogoutCleanup(async () => pendingSaves.clear())

/**
 * Call it right before a load of settings. The returned function tells whether the loaded value of a setting is up to date. If
 * the setting was being saved during the load, the response may still contain the old value.
 */
const watchSavesDuringLoad = () => {
  const finishedBefore = new Map(finishedSaves)
  return (name: string) => !pendingSaves.has(name) && finishedSaves.get(name) === finishedBefore.get(name)
}

export const fetchCommunitySettings = () => {
  const isUpToDate = watchSavesDuringLoad()
  return load({
    run: api => api.get<UserSetting[]>(`${USER_COMMUNITY_SETTINGS_ENDPOINT}?type=preference`, Array.isArray),
    success: settings => receiveUserSettings(settings.filter(({ name }) => isUpToDate(name))),
  })
}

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

/**
 * Turns a notification setting on or off. Despite the name, it can be any of them: one of the community, or the reminders of the
 * action list. The switch changes at once, before the setting is saved. If the last save fails, it changes back to what the back
 * end has.
 */
export const toggleCommunityNotificationSetting =
  (name: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const selectValue = () => getState().userSettings.settings[name]!.value
    const showValue = (value: Value) => dispatch(changeUserSettings([{ name, value }]))

    let savedValue = selectValue()
    showValue(savedValue === 'enabled' ? 'disabled' : 'enabled')

    // An earlier press is still being saved, and its loop below also sends the value of this one. So there is only one request
    // for each setting at a time, and none can overtake another.
    if (pendingSaves.has(name)) return
    pendingSaves.add(name)
    let sentValue: Value
    let isSaved: boolean
    do {
      sentValue = selectValue()
      isSaved = await dispatch(saveUserSetting({ name, value: sentValue }))
      if (!isSameSession()) return
      if (isSaved) savedValue = sentValue
      // The person may have pressed the switch again during the request.
    } while (selectValue() !== sentValue)
    pendingSaves.delete(name)
    finishedSaves.set(name, (finishedSaves.get(name) ?? 0) + 1)

    if (isSaved) return
    showValue(savedValue)
    // The back end may have saved the value although its response got lost, so the app asks for the current one.
    await dispatch(name === ACTION_LIST_REMINDERS ? fetchActionListSettings() : fetchCommunitySettings())
  }
