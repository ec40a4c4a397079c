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
  // The back button in Android's own question also counts as "blocked". So whoever declines here isn't asked once more.
  const wasThere = await offerSettings(
    messages.authorizeBluetoothTitle,
    messages.authorizeMeterDescriptionAndroid,
    openAppSettings,
  )
  return wasThere && (await askForMeterAccess()) === 'granted'
}

const turnOnBluetooth = () =>
  isIOS()
    ? offerSettings(
        messages.turnOnBluetoothTitle,
        messages.turnOnBluetoothDescription,
        bluetooth.openSettings,
      )
    : // The state tells whether the person has agreed.
      bluetooth.turnOn().catch(() => {})

/**
 * Asks for everything that a connection to the blood meter needs: permissions, location and Bluetooth. Gives whether the
 * search can begin.
 */
export const requestMeterAccess = async (): Promise<boolean> => {
  if (!(await isAllowed()) || !(await turnOnLocation())) return false
  const firstState = await bluetooth.getState()
  if (firstState === 'PoweredOn') {
    if (isAndroid()) await wait(SETTLING_MS)
    return true
  }
  if (firstState === 'Unauthorized')
    await offerSettings(
      messages.authorizeBluetoothTitle,
      messages.authorizeBluetoothDescription,
      openAppSettings,
    )

  // On iOS nothing is known until the person has answered the system's question.
  let state = await bluetooth.getKnownState()
  if (state === 'Unauthorized') return false
  if (state === 'PoweredOff') {
    await turnOnBluetooth()
    state = await bluetooth.getState()
    if (state !== 'PoweredOn') return false
  }
  if (state !== 'PoweredOn')
    throw new Error(`Bluetooth irregular state while pairing zelto device: ${firstState}`)
  await wait(SETTLING_MS)
  return true
}
