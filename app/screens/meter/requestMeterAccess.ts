import { whenActiveAgain } from '@zelto/platform/appState'
import { bluetooth } from '@zelto/platform/bluetooth'
import { turnOnLocation } from '@zelto/platform/locationSettings'
import { isAndroid, isIOS } from '@zelto/platform/name'
import { askForMeterAccess, openAppSettings } from '@zelto/platform/permissions'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { showDialog } from '@zelto/utils/showDialog'
import { wait } from '@zelto/utils/wait'

/** Right after the app was allowed to search for a meter, the phone doesn't find one yet. */
const SETTLING_MS = 2000

/**
 * Opens a dialog that offers to open the system's settings. Resolves to false after "Cancel", and to true once the person has
 * returned from the settings, whatever they have done there.
 */
const offerSettings = (title: MessageDescriptor, message: MessageDescriptor, open: () => Promise<void>) =>
  new Promise<boolean>((resolve, reject) => {
    const visitSettings = async () => {
      const hasReturned = whenActiveAgain()
      await open()
      await hasReturned
      return true
    }
    showDialog({
      title,
      message,
      buttons: [
        { label: messages.cancel, style: 'cancel', onPress: () => resolve(false) },
        { label: messages.goToSettings, onPress: () => void visitSettings().then(resolve, reject) },
      ],
    })
  })

/** Asks for the permissions that Android has for this. On iOS there are none. */
const requestPermissions = async () => {
  const answer = await askForMeterAccess()
  if (answer !== 'blocked') return answer === 'granted'
  const hasVisitedSettings = await offerSettings(
    messages.authorizeBluetoothTitle,
    messages.authorizeMeterDescriptionAndroid,
    openAppSettings,
  )
  // Android also answers "blocked" if the person has closed its question with the back button. A second request would show
  // them that question again, right after they have pressed "Cancel". So only those who have visited the settings are asked
  // again.
  return hasVisitedSettings && (await askForMeterAccess()) === 'granted'
}

/**
 * Has the person turn Bluetooth on, and on iOS first allow the app to use it. Returns whether it is on then. `firstState` is
 * the state in which Bluetooth was found. The states have the names that iOS gives them, such as "PoweredOff".
 */
const turnOnBluetooth = async (firstState: string) => {
  if (firstState === 'Unauthorized')
    await offerSettings(
      messages.authorizeBluetoothTitle,
      messages.authorizeBluetoothDescription,
      openAppSettings,
    )

  // iOS may just be asking the person whether the app may use Bluetooth. This waits for their answer.
  const state = await bluetooth.getKnownState()
  if (state === 'PoweredOn') return true
  if (state === 'Unauthorized') return false
  // A state that the person can't change, such as "Unsupported". The report has the first state, which shows what led to it.
  if (state !== 'PoweredOff')
    throw new Error(`Bluetooth irregular state while pairing zelto device: ${firstState}`)

  if (isIOS())
    await offerSettings(
      messages.turnOnBluetoothTitle,
      messages.turnOnBluetoothDescription,
      bluetooth.openSettingsIOS,
    )
  // Rejects if the person refuses. The next line finds that out, too.
  else await bluetooth.turnOnAndroid().catch(noop)
  return (await bluetooth.getState()) === 'PoweredOn'
}

/**
 * Makes sure that the app can connect to the blood meter: asks for the permissions, and has the person turn on the location and
 * Bluetooth. Returns whether the search for the meter can begin. Rejects if Bluetooth can't be used at all.
 */
export const requestMeterAccess = async (): Promise<boolean> => {
  if (!(await requestPermissions())) return false
  if (!(await turnOnLocation())) return false

  const state = await bluetooth.getState()
  const wasOn = state === 'PoweredOn'
  if (!wasOn && !(await turnOnBluetooth(state))) return false
  // On Android, the app may have got its permissions just now.
  if (!wasOn || isAndroid()) await wait(SETTLING_MS)
  return true
}
