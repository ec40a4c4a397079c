import { nativeConfiguration } from '@zelto/platform/configuration'
import { device } from '@zelto/platform/device'
import { getRunningUpdate } from '@zelto/platform/updates'
import { AppText } from '@zelto/theme/AppText'
import { capitalize } from '@zelto/utils/texts'
import { useEffect, useState } from 'react'
import { useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'

const VERSION = `v${device.version}`

const useRunningUpdate = () => {
  const [description, setDescription] = useState<string>()
  useEffect(() => {
    let isWanted = true
    getRunningUpdate().then(
      update => isWanted && setDescription(update?.description),
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [])
  return description
}

export const VersionNumber = () => {
  const update = useRunningUpdate()
  const environment = useSelector(selectUrlEnvironment)
  return (
    <AppText type="explanatory">
      {VERSION}
      {update && ` (${update.slice(0, 7)})`}
      {nativeConfiguration.DEBUG_MODE &&
        ` (${device.buildNumber}) — ${capitalize(environment.toLowerCase())} `}
    </AppText>
  )
}
