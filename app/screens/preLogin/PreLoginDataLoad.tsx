import { type ScreenProps } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { FULL_LOGGED_OUT_ROOT_DATA_LOADED } from '../../navigation/layouts'
import { useMainScreen } from '../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { usePreLoginDataFetch } from './usePreLoginDataFetch'

/** The load usually takes less time than this. Rendering a spinner for it would only delay Login. */
const SPINNER_DELAY_MS = 400

/**
 * The first screen of the app. The login screen replaces it as soon as the app has read the feature flag for enrolling in the app,
 * or after some seconds without an answer. So far nothing uses that flag: another one decides where applicants enroll
 * (`readEnrollmentVariant.ts`).
 */
const PreLoginDataLoad = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const isLoaded = usePreLoginDataFetch()
  useEffect(() => {
    if (isLoaded) void setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT_DATA_LOADED)
  }, [isLoaded])

  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SPINNER_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isSlow && <PATabLoadingOverlay />
}
PreLoginDataLoad.options = { topBar: { visible: false } }

export default PreLoginDataLoad
