import { type UserSetting } from '@zelto/wire/userSettings'
import { type AsyncAction } from '../store/actions'
import { changeUserSettings } from '../store/creators/userSettings'
import { ACTION_LIST_REMINDERS } from '../store/slices/userSettings'
import { saveUserSetting } from './saveUserSetting'
import { sessionCheck } from './sessionCheck'
import { finishSave, isSavePending, startSave } from './settingSaves'
import { fetchActionListSettings, fetchCommunitySettings } from './userSettings'

type Value = UserSetting['value']

/**
 * Turns a notification setting on or off: one of the community, or the reminders of the action list. The switch changes at once,
 * before the setting is saved. If the save fails, the switch changes back to the value that the back end has.
 */
export const toggleCommunityNotificationSetting =
  (name: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const selectShownValue = () => getState().userSettings.settings[name]!.value
    const showValue = (value: Value) => dispatch(changeUserSettings([{ name, value }]))

    let lastSavedValue = selectShownValue()
    showValue(lastSavedValue === 'enabled' ? 'disabled' : 'enabled')

    // The loop of an earlier press is still running, and also saves this change. So there is only one request for each setting at
    // a time, and none can overtake another.
    if (isSavePending(name)) return
    startSave(name)

    let value: Value
    let isSaved: boolean
    do {
      value = selectShownValue()
      isSaved = await dispatch(saveUserSetting({ name, value }))
      // No `finishSave`: the logout has already ended all pending saves (`settingSaves.ts`).
      if (!isSameSession()) return
      if (isSaved) lastSavedValue = value
      // Repeated if the person has pressed the switch again during the request.
    } while (selectShownValue() !== value)
    finishSave(name)
    if (isSaved) return

    showValue(lastSavedValue)
    // The back end may have saved the value although its response got lost, so the app asks for the current one.
    await dispatch(name === ACTION_LIST_REMINDERS ? fetchActionListSettings() : fetchCommunitySettings())
  }
