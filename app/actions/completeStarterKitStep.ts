import { captureException } from '@zelto/platform/crashReporter'
import { createQueue } from '@zelto/utils/createQueue'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../storage/deviceStorage'
import { type AsyncAction } from '../store/actions'
import { makeCompletion } from '../store/completions'
import { completePatientAction } from './patientActionsApi'
import { loginErrorHandler } from './statusHandlers'

// A patient orders the starter kit in one of the actions that the care team has assigned to them. If the back end can't be
// reached right after the order, that action stays open, and the patient could order a second kit. So the device remembers the
// ids of these actions until the back end has marked them as complete.

const ORDERED_ACTIONS = DeviceStorageRecord.openStarterKitSteps

const readOrderedActions = async (): Promise<string[]> => {
  try {
    return JSON.parse((await getDeviceStorageItem(ORDERED_ACTIONS)) ?? '[]')
  } catch (thrown) {
    captureException(thrown)
    return []
  }
}

const inTurn = createQueue()

/** Changes the stored ids, one change after the other, so that none gets lost. Never rejects. */
const changeOrderedActions = (change: (actionIds: string[]) => string[]) =>
  inTurn(async () => {
    const changed = change(await readOrderedActions())
    await setDeviceStorageItem(ORDERED_ACTIONS, JSON.stringify(changed)).catch(captureException)
  })

/** Call it as soon as the kit is ordered, before `completeStarterKitStep`. Never rejects. */
export const rememberOrder = (actionId: string) => changeOrderedActions(actionIds => [...actionIds, actionId])

/** Whether the kit was ordered in this action, although the back end hasn't marked the action as complete yet. */
export const wasOrdered = async (actionId: string) => (await readOrderedActions()).includes(actionId)

/**
 * Marks the action as complete at the back end. A failure isn't shown: `wasOrdered` goes on returning true, and the form tries
 * again when it is opened the next time.
 */
export const completeStarterKitStep =
  (actionId: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    const isComplete = await dispatch(
      completePatientAction(actionId, makeCompletion('checkmark', 'true'), loginErrorHandler),
    )
    if (isComplete) await changeOrderedActions(actionIds => actionIds.filter(id => id !== actionId))
  }
