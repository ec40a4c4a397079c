import { device } from '@zelto/platform/device'
import { isIOS } from '@zelto/platform/name'
import {
  type DeviceBindingAnswer,
  type DeviceBindingRequest,
  type DeviceUnbindingRequest,
} from '@zelto/wire/deviceBinding'
import { USER_CHANNELS_ENDPOINT } from './endpoints'
import { type PAClient } from './PAClient'

// The back end sends a person's notifications to the devices that are bound to the account, by their push tokens.

/** The service that delivers notifications to this phone. */
export const pushPlatform = isIOS() ? 'APNS' : 'FCM'

/** From now on this person's notifications come to this phone. `token` is the phone's push token. */
export const bindDevice = (api: PAClient, token: string) =>
  api.post<DeviceBindingAnswer>(USER_CHANNELS_ENDPOINT, {
    token,
    bundleID: device.bundleId,
    platform_type: pushPlatform,
  } satisfies DeviceBindingRequest)

/**
 * Ends the notifications to this phone. Takes any client with a `delete`, because the session may have ended on the phone
 * (`endedSessionApi`).
 */
export const unbindDevice = (
  api: { delete: (path: string, body: object) => Promise<unknown> },
  token: string,
) =>
  api.delete(USER_CHANNELS_ENDPOINT, { token, platform_type: pushPlatform } satisfies DeviceUnbindingRequest)
