import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { requestMeterAccess } from './requestMeterAccess'

/** Asks once for what the meter needs, and gives whether all of it is granted, once that is known. */
export const useRequestPermissions = () => {
  const [isGranted, setGranted] = useState<boolean>()
  useEffect(() => {
    let isOpen = true
    const finish = (granted: boolean) => isOpen && setGranted(granted)
    requestMeterAccess().then(finish, error => {
      captureException(error)
      finish(false)
    })
    return () => {
      isOpen = false
    }
  }, [])
  return isGranted
}
