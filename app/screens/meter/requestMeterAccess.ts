import { whenActiveAgain } from '@zelto/platform/appState'
import { bluetooth } from '@zelto/platform/bluetooth'
import { turnOnLocation } from '@zelto/platform/locationSettings'
import { isAndroid, isIOS } from '@zelto/platform/name'
import { askForMeterAccess, openAppSettings } from '@zelto/platform/permissions'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { wait } from '@zelto/utils/wait'

/** The phone finds no meter right after it was allowed to look for one. */
const SETTLING_MS = 2000

/** Offers to open a page of the system's settings. Gives whether the person was there, once they have come back. */
const offerSettings = (title: MessageDescriptor, message: MessageDescriptor, open: () => Promise<void>) =>
  new Promise<boolean>((resolve, reject) => {
    const visit = async () => {
      const isBack = whenActiveAgain()
      await open()
      await isBack
      return true
    }
    showDialog({
      title,
      message,
      buttons: [
        { label: messages.cancel, style: 'cancel', onPress: () => resolve(false) },
        { label: messages.goToSettings, onPress: () => void visit().then(resolve, reject) },
      ],
    })
  })

const isAllowed = async () => {
  const answer = await askForMeterAccess()
  if (answer !== 'blocked') return answer === 'granted'
  const wasInSettings = await offerSettings(
    messages.authorizeBluetoothTitle,
    messages.authorizeMeterDescriptionAndroid,
    openAppSettings,
  )
  // Android also says "blocked" if the person has left its question by the back button. It would ask them again here, so only
  // those are asked who have come back from the settings.
  return wasInSettings && (await askForMeterAccess()) === 'granted'
}

/** Has the person allow Bluetooth and turn it on. Gives whether it is on then. */
const askForBluetooth = async (stateBefore: string) => {
  if (stateBefore === 'Unauthorized')
    await offerSettings(
      messages.authorizeBluetoothTitle,
      messages.authorizeBluetoothDescription,
      openAppSettings,
    )
  // An iPhone may just be asking the person whether the app may use Bluetooth. The state is known once they have answered.
  const state = await bluetooth.getKnownState()
  if (state === 'PoweredOn') return true
  if (state === 'Unauthorized') return false
  if (state !== 'PoweredOff')
    throw new Error(`Bluetooth irregular state while pairing zelto device: ${stateBefore}`)

  if (isIOS())
    await offerSettings(
      messages.turnOnBluetoothTitle,
      messages.turnOnBluetoothDescription,
      bluetooth.openSettingsIOS,
    )
  // Rejects if the person declines, which the state tells, too.
  else await bluetooth.turnOnAndroid().catch(() => {})
  return (await bluetooth.getState()) === 'PoweredOn'
}

/**
 * Asks for everything that a connection to the blood meter needs: permissions, location and Bluetooth. Gives whether the
 * search can begin.
 */
export const requestMeterAccess = async (): Promise<boolean> => {
  if (!(await isAllowed()) || !(await turnOnLocation())) return false
  const state = await bluetooth.getState()
  const wasOn = state === 'PoweredOn'
  if (!wasOn && !(await askForBluetooth(state))) return false
  if (!wasOn || isAndroid()) await wait(SETTLING_MS)
  return true
}
