import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useState } from 'react'
import { requestMeterAccess } from './requestMeterAccess'

/** Asks once for what the meter needs, and gives whether all of it is granted. */
export const useRequestPermissions = () => {
  const [isGranted, setGranted] = useState(false)
  useEffect(() => {
    let isOpen = true
    requestMeterAccess().then(granted => isOpen && setGranted(granted), captureException)
    return () => {
      isOpen = false
    }
  }, [])
  return isGranted
}
