import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { FULL_LOGGED_OUT_ROOT_DATA_LOADED } from '../../navigation/layouts'
import { useMainScreen } from '../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { usePreLoginDataFetch } from './usePreLoginDataFetch'

/** Usually everything is loaded sooner, and rendering a spinner would only delay Login. */
const SPINNER_DELAY_MS = 400

/** The first screen of the app. It loads what Login has to know. */
const PreLoginDataLoad = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const loaded = usePreLoginDataFetch()
  useEffect(() => {
    if (loaded) void setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT_DATA_LOADED)
  }, [loaded])

  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SPINNER_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isSlow && <PATabLoadingOverlay />
}
PreLoginDataLoad.options = { topBar: { visible: false } }

export default PreLoginDataLoad
