import { nativeConfiguration } from '@zelto/platform/configuration'
import { device } from '@zelto/platform/device'
import { getRunningUpdate } from '@zelto/platform/updates'
import { AppText } from '@zelto/theme/AppText'
import { capitalize } from '@zelto/utils/texts'
import { useEffect, useState } from 'react'
import { useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'

const VERSION = `v${device.version}`

/** The id of the over-the-air update that is running. Undefined if the installed version runs as it is. */
const useRunningUpdateId = () => {
  const [updateId, setUpdateId] = useState<string>()
  useEffect(() => {
    let isMounted = true
    // An update's description is its id.
    getRunningUpdate().then(
      update => isMounted && setUpdateId(update?.description),
      () => {},
    )
    return () => {
      isMounted = false
    }
  }, [])
  return updateId
}

/** The version of the app, such as "v5.2.0 (1a2b3c4)" with the start of the update's id. Test builds show more. */
export const VersionNumber = () => {
  const updateId = useRunningUpdateId()
  const environment = useSelector(selectUrlEnvironment)
  return (
    <AppText type="explanatory">
      {VERSION}
      {updateId && ` (${updateId.slice(0, 7)})`}
      {nativeConfiguration.DEBUG_MODE &&
        ` (${device.buildNumber}) — ${capitalize(environment.toLowerCase())} `}
    </AppText>
  )
}
