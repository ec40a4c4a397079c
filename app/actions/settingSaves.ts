import { addLogoutCleanup } from '../api/logoutCleanups'

// Which notification settings are being saved, by name. Without this, a load that runs at the same time could turn a switch back
// that the person has just pressed.

const pendingSaves = new Set<string>()
/** How many saves of each setting have ended, successful or not. */
const finishedSaves = new Map<string, number>()

// A save that is still pending at a logout must not keep the next person from saving the same setting.
addLogoutCleanup(async () => pendingSaves.clear())

export const isSavePending = (name: string) => pendingSaves.has(name)

export const startSave = (name: string) => void pendingSaves.add(name)

export const finishSave = (name: string) => {
  pendingSaves.delete(name)
  finishedSaves.set(name, (finishedSaves.get(name) ?? 0) + 1)
}

/**
 * Call it right before a load of settings. The returned function tells whether the loaded value of a setting is up to date. If
 * the setting was being saved during the load, the response may still contain the old value.
 */
export const watchSavesDuringLoad = () => {
  const finishedBefore = new Map(finishedSaves)
  return (name: string) => !isSavePending(name) && finishedSaves.get(name) === finishedBefore.get(name)
}
