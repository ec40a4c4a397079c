import { storage } from '@zelto/platform/storage'

/**
 * The keys under which single features store texts on the device. A text stays for the next person who logs in, unless its
 * feature removes it.
 */
export const DeviceStorageRecord = {
  imagePickerDeniedMessageShown: 'image-picker-denied-message-shown',
  zeltoMeters: 'zelto-meters',
  // The paired meter, as earlier versions have stored it.
  zeltoMeterDeviceIdentifier: 'paired-device-identifier',
  zeltoMeterLastSyncDate: 'zelto-meter-last-sync-date',
  zeltoMeterLastReminderDate: 'zelto-meter-last-reminder-date',
  zeltoMeterSerialNumber: 'zelto-meter-serial-number',
  zeltoMeterLastLimitWarningDate: 'zelto-meter-last-limit-warning-date',
  zeltoMeterLastCalloutReminder: 'zelto-meter-last-callout-reminder',
  treatmentJourneyStages: 'treatment-journey-stages',
  treatmentJourneyConstant: 'treatment-journey-constant',
  timezoneOffset: 'timezone-offset',
  assistantTooltipDeliveryTime: 'assistant-tooltip-delivery-time',
  openStarterKitSteps: 'open-starter-kit-steps',
} as const

export type DeviceStorageKey = (typeof DeviceStorageRecord)[keyof typeof DeviceStorageRecord]

// These functions reject if the device fails, for example because its storage is full.

export const getDeviceStorageItem = (key: DeviceStorageKey) => storage.getItem(key)
export const setDeviceStorageItem = (key: DeviceStorageKey, text: string) => storage.setItem(key, text)
export const removeFromDeviceStorage = async (keys: DeviceStorageKey[]) => {
  await Promise.all(keys.map(key => storage.removeItem(key)))
}
