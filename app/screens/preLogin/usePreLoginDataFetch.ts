import { useEffect, useState } from 'react'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { setInAppEnrollment } from '../../store/creators/auth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'
import { type UrlEnvironment } from '../../store/urlEnvironments'

/** Whether the store knows if people can enroll in the app. */
export const usePreLoginDataFetch = () => {
  const dispatch = useDispatch()
  const urlEnvironment = useSelector(selectUrlEnvironment)
  const [loadedFor, setLoadedFor] = useState<UrlEnvironment>()
  useEffect(() => {
    let isWanted = true
    ZeltoLaunchDarklyClient.getBooleanFlag(featureFlagKeys.in_app_enrollment, false)
      // Login has to come, whatever becomes of a flag.
      .catch(() => false)
      .then(inAppEnrollment => {
        if (!isWanted) return
        dispatch(setInAppEnrollment(inAppEnrollment))
        setLoadedFor(urlEnvironment)
      })
    return () => {
      isWanted = false
    }
  }, [dispatch, urlEnvironment])
  return loadedFor === urlEnvironment
}
