import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { requestMeterAccess } from './requestMeterAccess'

/** "pending": the person is still being asked. "denied": also if the phone can't use Bluetooth. */
export type MeterAccess = 'pending' | 'granted' | 'denied'

/**
 * Asks for all that a connection to the blood meter needs, such as Bluetooth, once for each modal that uses this. Returns how
 * that has ended.
 */
export const useRequestPermissions = () => {
  const [access, setAccess] = useState<MeterAccess>('pending')
  useEffect(() => {
    requestMeterAccess()
      .then(isGranted => setAccess(isGranted ? 'granted' : 'denied'))
      .catch(error => {
        captureException(error)
        setAccess('denied')
      })
  }, [])
  return access
}
