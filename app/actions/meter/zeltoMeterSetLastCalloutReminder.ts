import { captureException } from '@zelto/platform/crashReporter'
import { DeviceStorageRecord, setDeviceStorageItem } from '../../storage/deviceStorage'
import { setMeterCalloutReminder } from '../../store/creators/zeltoMeter'

/** Remembers, also after a restart, that the offer to pair the meter was declined now, and how many times so far. */
export const zeltoMeterSetLastCalloutReminder = (count = 1) => {
  const reminder = { dateUtc: new Date().toISOString(), count }
  setDeviceStorageItem(DeviceStorageRecord.zeltoMeterLastCalloutReminder, JSON.stringify(reminder)).catch(
    captureException,
  )
  return setMeterCalloutReminder(reminder)
}
