/** POST /api/v1/user_channels/device_bindings sends the person's notifications to a device. */
export interface DeviceBindingRequest {
  /** The device's address at the push service. */
  token: string
  bundleID: string
  platform_type: 'APNS' | 'FCM'
}
export interface DeviceBindingAnswer {
  channel: {
    address: string
    channel_type: string
    date_updated: string
  }
}

/** DELETE, same path */
export type DeviceUnbindingRequest = Omit<DeviceBindingRequest, 'bundleID'>
