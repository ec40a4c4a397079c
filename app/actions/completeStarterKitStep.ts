import { captureException } from '@zelto/platform/crashReporter'
import { getTimeZone } from '@zelto/platform/device/timeZone'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../storage/deviceStorage'
import { type AsyncAction } from '../store/actions'
import { completePatientAction } from './patientActionsApi'
import { loginErrorHandler } from './statusHandlers'

// The device remembers the steps in which a starter kit was ordered, until the back end has heard that they are complete.
// Otherwise a patient could order a second one, also after the app was closed.

const STEPS = DeviceStorageRecord.openStarterKitSteps

const readSteps = async (): Promise<string[]> => {
  try {
    return JSON.parse((await getDeviceStorageItem(STEPS)) ?? '[]')
  } catch (thrown) {
    captureException(thrown)
    return []
  }
}

const keepSteps = (steps: string[]) =>
  setDeviceStorageItem(STEPS, JSON.stringify(steps)).catch(captureException)

/** To be called as soon as the kit is ordered. Never rejects. */
export const keepOrdered = async (actionId: string) => keepSteps([...(await readSteps()), actionId])

/** Whether the kit was ordered, and the back end hasn't heard yet that the step is complete. */
export const wasOrdered = async (actionId: string) => (await readSteps()).includes(actionId)

/** A failure is no matter for the patient: the next look at the step tries again. */
export const completeStarterKitStep =
  (actionId: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    const completion = {
      patientActionCompletionId: undefined,
      entityType: 'checkmark',
      entityValue: 'true',
      completedOnUtc: new Date().toUTCString(),
      userTimezone: getTimeZone(),
    }
    if (await dispatch(completePatientAction(actionId, completion, loginErrorHandler)))
      await keepSteps((await readSteps()).filter(id => id !== actionId))
  }
