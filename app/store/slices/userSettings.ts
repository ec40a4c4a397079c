/*
 * Collects the person's settings from two kinds of answers in one record. Both are first turned
 * into a list of name and value pairs, which is then laid over the record, so settings that an
 * answer doesn't mention keep their values. The selector hands the record out as a list.
 */
import { type ActionListSettingAnswer, type UserSetting } from '@zelto/wire/userSettings'
import { createSelector } from 'reselect'
import { createReducer } from '../createReducer'
import { changeUserSettings, receiveActionListSetting, receiveUserSettings } from '../creators/userSettings'
import { type RootState } from '../rootReducer'

export interface UserSettingsSliceState {
  /** The settings by their names. */
  settings: Record<string, UserSetting>
}

export const initialUserSettingsState: UserSettingsSliceState = { settings: {} }

/** Leaves out settings without a name. */
export const parseUserSettings = (settings: UserSetting[] | null) =>
  (settings ?? []).filter(({ name }) => name).map(({ name, value }) => ({ name, value }))

export const ACTION_LIST_REMINDERS = 'notification:action-list:reminders'

/** The reminders of the daily actions are on unless the back end says otherwise. */
export const parseActionListSetting = ({
  action_list_notifications_enabled: isEnabled = true,
}: ActionListSettingAnswer): UserSetting => ({
  name: ACTION_LIST_REMINDERS,
  value: isEnabled ? 'enabled' : 'disabled',
})

/**
 * The last setting with a name wins, both against the stored one and within `changed`. With a and
 * b stored, a change of b replaces b and leaves a alone.
 */
const withSettings = ({ settings }: UserSettingsSliceState, changed: UserSetting[]) => ({
  settings: { ...settings, ...Object.fromEntries(changed.map(setting => [setting.name, setting])) },
})

export const userSettings = createReducer(initialUserSettingsState, mergeOn => {
  mergeOn([receiveUserSettings, changeUserSettings], ({ settings }, state) =>
    withSettings(state, parseUserSettings(settings)),
  )
  mergeOn(receiveActionListSetting, ({ setting }, state) =>
    withSettings(state, [parseActionListSetting(setting)]),
  )
})

/**
 * `Object.values` makes a new array on each call. The selector is memoized, so callers get the
 * same array until the record is replaced.
 */
export const selectUserSettings = createSelector(
  ({ userSettings }: RootState) => userSettings.settings,
  settings => Object.values(settings),
)
