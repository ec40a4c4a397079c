import { captureException } from '@zelto/platform/crashReporter'
import { useEffect } from 'react'

/** Takes the place of the page on which a patient will schedule a call. */
export const PatientCallScheduler = () => {
  useEffect(() => captureException(new Error('Error: not implemented')))
  return null
}
