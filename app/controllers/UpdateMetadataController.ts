/*
 * Asks once per mount. Without a running update, or if the lookup fails, it leaves both the
 * reports and the request header untouched, and shows nothing.
 */
import { getRunningUpdate } from '@zelto/platform/updates'
import { useEffect } from 'react'
import { setCodePushVersionHeader } from '../api/headers'
import { startReports } from '../startReports'

/** Says in reports and requests which over-the-air update is running. */
export const UpdateMetadataController = () => {
  useEffect(() => {
    void getRunningUpdate().then(
      update => {
        if (!update) return
        startReports(update)
        setCodePushVersionHeader(update.description)
      },
      () => {},
    )
  }, [])
  return null
}
