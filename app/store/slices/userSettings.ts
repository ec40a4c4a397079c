import { slice } from '../slice'

export interface UserSetting {
  name: string
  value: 'enabled' | 'disabled'
}

export interface UserSettingsSliceState {
  settings: Record<string, UserSetting>
}

export const initialUserSettingsState: UserSettingsSliceState = { settings: {} }

export const userSettings = slice(initialUserSettingsState)
