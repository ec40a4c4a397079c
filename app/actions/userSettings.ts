import { messages } from '@zelto/translations/messages'
import { isRecord } from '@zelto/utils/values'
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { addLogoutCleanup } from '../api/logoutCleanups'
import { type PAClient } from '../api/PAClient'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import {
  changeUserSettings,
  receiveActionListSetting,
  receiveUserSettings,
} from '../store/creators/userSettings'
import { ACTION_LIST_REMINDERS } from '../store/slices/userSettings'
import { load } from './load'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler, sendErrorHandler } from './statusHandlers'

export const USER_COMMUNITY_SETTINGS_ENDPOINT = '/api/v1/user_settings'
export const ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT =
  '/api/v1/user/patient_system_properties/action_list_notifications_enabled'

type Value = UserSetting['value']

/** Counts the loads and the saves, to tell which came first. */
let moment = 0
/** When the last save of each setting has ended, by its name. Infinity: it is still running. */
const savedAt = new Map<string, number>()

// What is still running then doesn't concern the next person.
addLogoutCleanup(async () => savedAt.clear())

/** The answer of a load may lack what was switched since it began. */
const startLoad = () => {
  const start = ++moment
  return (name: string) => (savedAt.get(name) ?? 0) < start
}

export const fetchCommunitySettings = () => {
  const isCurrent = startLoad()
  return load({
    run: api => api.get<UserSetting[]>(`${USER_COMMUNITY_SETTINGS_ENDPOINT}?type=preference`, Array.isArray),
    success: settings => receiveUserSettings(settings.filter(({ name }) => isCurrent(name))),
  })
}

export const fetchActionListSettings = () => {
  const isCurrent = startLoad()
  return load({
    run: api => api.get<ActionListSettingAnswer>(ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT, isRecord),
    success:
      (answer): AsyncAction =>
      dispatch => {
        if (isCurrent(ACTION_LIST_REMINDERS)) dispatch(receiveActionListSetting(answer))
      },
  })
}

/** Gives whether both loads have succeeded. */
export const fetchUserSettings = (): AsyncAction<Promise<boolean>> => async dispatch => {
  const loads = await Promise.all([dispatch(fetchCommunitySettings()), dispatch(fetchActionListSettings())])
  return loads.every(Boolean)
}

/** A failure is worth a word only if the person hasn't changed their mind meanwhile. */
const save =
  (name: string, value: Value, run: (api: PAClient) => Promise<unknown>): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const isWanted = () => getState().userSettings.settings[name]?.value === value
    return dispatch(
      load({
        run,
        failure:
          (text): AsyncAction =>
          dispatch => {
            if (isWanted()) dispatch(alertError(text))
          },
        defaultText: messages.settingNotSaved,
        handleStatus: status => (isWanted() ? sendErrorHandler : loginErrorHandler)(status),
      }),
    )
  }

const postCommunitySetting = (name: string, value: Value) =>
  save(name, value, api => api.post(USER_COMMUNITY_SETTINGS_ENDPOINT, { name, value } satisfies UserSetting))

const putActionListSetting = (name: string, value: Value) =>
  save(name, value, api =>
    api.put(ACTION_LIST_NOTIFICATIONS_SETTINGS_ENDPOINT, {
      action_list_notifications_enabled: value === 'enabled',
    } satisfies ActionListSettingAnswer),
  )

/**
 * Switches a setting at once, and then saves it. One save of it runs at a time; what was switched meanwhile follows. If
 * the last one fails, the switch shows what the back end has.
 */
export const toggleCommunityNotificationSetting =
  (name: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const isActionList = name === ACTION_LIST_REMINDERS
    const valueOf = () => getState().userSettings.settings[name]!.value
    const show = (value: Value) => dispatch(changeUserSettings([{ name, value }]))

    let saved = valueOf()
    show(saved === 'enabled' ? 'disabled' : 'enabled')
    if (savedAt.get(name) === Infinity) return
    savedAt.set(name, Infinity)

    let value: Value
    let isSaved: boolean
    do {
      value = valueOf()
      isSaved = await dispatch((isActionList ? putActionListSetting : postCommunitySetting)(name, value))
      if (!isSameSession()) return
      if (isSaved) saved = value
    } while (valueOf() !== value)
    savedAt.set(name, ++moment)
    if (isSaved) return
    show(saved)
    // It may have arrived, and only the answer was lost.
    await dispatch((isActionList ? fetchActionListSettings : fetchCommunitySettings)())
  }
